import { useEffect, useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { useHasPassed } from '../use-has-passed'
import { holdPressingKeys } from './held-keys'

/** So soon an impatient second press follows the first. */
export const SECOND_PRESS_MS = 400
const WAY_BACK_HEIGHT = 56

/** In the browser a press takes the focus from the field that waits for the owner's first letter. */
const keepsFocus = { onMouseDown: (press: { preventDefault: () => void }) => press.preventDefault() }

let laid = 0
const listeners = new Set<() => void>()

/** To call when something has gone, and left in sight what lay below or behind it: that has just come too. */
export const layVeil = () => {
  laid++
  listeners.forEach(tell => tell())
}

const listen = (tell: () => void) => {
  listeners.add(tell)
  return () => void listeners.delete(tell)
}

const countLaid = () => laid

interface Props {
  hasWayBack?: boolean
}

/**
 * Lies over what has just come, so that an impatient second press on what led to it presses nothing there. It stands last
 * in a screen, a window or a page; where pages change in one place, the page is its `key`. Who goes back several steps by
 * an arrow at the top needn't wait: `hasWayBack` leaves that free.
 */
export const Veil = (props: Props) => <FreshVeil key={useSyncExternalStore(listen, countLaid, countLaid)} {...props} />

const FreshVeil = ({ hasWayBack = false }: Props) => {
  const { top } = useSafeAreaInsets()

  const hasSettled = useHasPassed(SECOND_PRESS_MS)
  useEffect(() => (hasSettled ? undefined : holdPressingKeys()), [hasSettled])

  if (hasSettled) return null
  return (
    <View testID="Veil" {...keepsFocus} style={[tw`absolute inset-0`, hasWayBack && { top: top + WAY_BACK_HEIGHT }]} />
  )
}
