import type { ReactNode } from 'react'

export interface NoticeWindowProps {
  children: ReactNode
  isVisible: boolean
  /** Android's back button, and the Escape key. */
  onBack: () => void
}
