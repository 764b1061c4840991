const isTypedIn = (target: EventTarget | null) => (target as HTMLElement | null)?.matches?.('input, textarea')

const hold = (event: KeyboardEvent) => {
  if (!['Enter', ' '].includes(event.key) || isTypedIn(event.target)) return
  event.preventDefault()
  event.stopImmediatePropagation()
}

/** The keys that press a control do nothing until the returned function is called. */
export const holdPressingKeys = () => {
  addEventListener('keydown', hold, true)
  return () => removeEventListener('keydown', hold, true)
}

// Nor does a key that is held down press what has taken the place of the first. The space bar presses when it is let go.
addEventListener('keydown', event => event.repeat && event.key === 'Enter' && hold(event), true)
