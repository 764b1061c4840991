import { useEffect, useEffectEvent } from 'react'
import { Modal, type ModalProps } from 'react-native'
import { onBackButton } from '~/packages/platform/back-button'

/** The browser's back button closes it, as Android's does, or does nothing where an answer is awaited. */
export const SystemModal = (props: ModalProps) => {
  const { visible = true, onRequestClose } = props
  const close = useEffectEvent(() => {
    onRequestClose?.({} as never)
    return true
  })

  useEffect(() => (visible ? onBackButton(() => close()) : undefined), [visible])

  return <Modal {...props} />
}
