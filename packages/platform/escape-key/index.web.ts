/*
 * Listens on the whole document, and ends by removing the very function that was added.
 */
import type { OnEscapeKey } from './types'

export const onEscapeKey: OnEscapeKey = listener => {
  const listen = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') listener()
  }
  document.addEventListener('keyup', listen)
  return () => document.removeEventListener('keyup', listen)
}
