import type { FocusScreenReader } from './types'

export const focusScreenReader: FocusScreenReader = view => {
  if (!(view instanceof HTMLElement)) return
  view.tabIndex = -1
  view.style.outline = 'none' // nobody can act on a title
  view.style.boxShadow = 'none'
  view.focus({ preventScroll: true })
}
