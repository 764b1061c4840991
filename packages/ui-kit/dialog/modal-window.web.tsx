import { useEffect, useRef } from 'react'
import { Modal, type ModalProps } from 'react-native'
import { onBackButton } from '~/packages/platform/back-button'

/** A window above all screens. The browser's back button closes it, as Android's does. */
export const ModalWindow = (props: ModalProps) => {
  const { visible = true, onRequestClose } = props
  const close = useRef(onRequestClose)
  const canClose = visible && !!onRequestClose

  useEffect(() => {
    close.current = onRequestClose
  })
  useEffect(() => {
    if (!canClose) return
    return onBackButton(() => {
      close.current?.({} as never)
      return true
    })
  }, [canClose])

  return <Modal {...props} />
}
