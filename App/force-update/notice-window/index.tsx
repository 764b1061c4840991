import { Modal } from 'react-native'
import type { NoticeWindowProps } from './types'

/** Covers the whole screen, dialogs included. */
export const NoticeWindow = ({ children, isVisible, onBack }: NoticeWindowProps) => (
  <Modal visible={isVisible} animationType="fade" onRequestClose={onBack}>
    {children}
  </Modal>
)
