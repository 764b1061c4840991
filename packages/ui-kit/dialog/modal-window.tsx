import { useContext, useLayoutEffect } from 'react'
import type { ModalProps } from 'react-native'
import { layVeil, Veil } from '../atoms'
import { CoveredContext } from './screen-below'
import { SystemModal } from './system-modal'

/** A window above its screen. It is gone while another screen lies over that one, such as the vet's call. */
export const ModalWindow = ({ visible = true, children, ...props }: ModalProps) => {
  const isShown = !useContext(CoveredContext) && visible
  useLayoutEffect(() => (isShown ? layVeil : undefined), [isShown])

  return (
    <SystemModal {...props} visible={isShown}>
      {children}
      {/* A dialog that goes on to its next question has another name then. */}
      <Veil key={props['aria-label']} />
    </SystemModal>
  )
}
