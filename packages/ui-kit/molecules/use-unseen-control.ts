import { useState, type CSSProperties, type FocusEvent } from 'react'
import { colors } from '~/packages/theme'

const overEverything: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
}

/**
 * For a control of the browser that lies unseen over what the application shows in its own words and style. The box
 * around both shows the ring that tells where the keyboard is.
 */
export const useUnseenControl = () => {
  const [hasRing, setHasRing] = useState(false)
  return {
    ring: {
      outlineWidth: hasRing ? 2 : 0,
      outlineStyle: 'solid',
      outlineColor: colors.accent,
      outlineOffset: 2,
      borderRadius: 4,
    } as const,
    style: overEverything,
    onFocus: ({ target }: FocusEvent) => setHasRing(target.matches(':focus-visible')),
    onBlur: () => setHasRing(false),
  }
}
