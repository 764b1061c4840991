import { useEffect, useEffectEvent } from 'react'
import { Modal, type ModalProps } from 'react-native'
import { onBackButton } from '~/packages/platform/back-button'

/** A window above all screens. The browser's back button closes it, as Android's does. */
export const ModalWindow = (props: ModalProps) => {
  const { visible = true, onRequestClose } = props
  const canClose = visible && !!onRequestClose
  const close = useEffectEvent(() => {
    onRequestClose?.({} as never)
    return true
  })

  useEffect(() => (canClose ? onBackButton(() => close()) : undefined), [canClose])

  return <Modal {...props} />
}
