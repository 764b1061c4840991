import type { ReactNode } from 'react'

export interface NoticeWindowProps {
  children: ReactNode
  /** For the screen reader. */
  title: string
  isVisible: boolean
  /** Android's back button, and the Escape key. */
  onBack: () => void
}
