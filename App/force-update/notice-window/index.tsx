import { Modal } from 'react-native'
import type { NoticeWindowProps } from './types'

/** Covers the whole screen, dialogs included. */
export const NoticeWindow = ({ children, title, isVisible, onBack }: NoticeWindowProps) => (
  <Modal aria-label={title} visible={isVisible} animationType="fade" onRequestClose={onBack}>
    {children}
  </Modal>
)
