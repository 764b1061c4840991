import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { useHasPassed } from '../use-has-passed'

const SETTLED_AFTER_MS = 400
const WAY_BACK_HEIGHT = 56

/** In the browser a press takes the focus from the field that waits for the owner's first letter. */
const keepsFocus = { onMouseDown: (press: { preventDefault: () => void }) => press.preventDefault() }

/**
 * Lies over what has just come, so that an impatient second press on what led to it presses nothing there. It stands last
 * in a screen, a window or a page; where pages change in one place, the page is its `key`. Who goes back several steps by
 * an arrow at the top needn't wait: `hasWayBack` leaves that free.
 */
export const Veil = ({ hasWayBack = false }: { hasWayBack?: boolean }) => {
  const { top } = useSafeAreaInsets()

  if (useHasPassed(SETTLED_AFTER_MS)) return null
  return (
    <View testID="Veil" {...keepsFocus} style={[tw`absolute inset-0`, hasWayBack && { top: top + WAY_BACK_HEIGHT }]} />
  )
}
