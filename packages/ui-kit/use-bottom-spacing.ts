import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Also where the screen ends with the phone's edge, its last line keeps this distance. */
export const LEAST_BOTTOM_SPACING = 24

/** The room to keep free below what stands at the bottom of the screen. */
export const useBottomSpacing = () => ({
  bottomSpacing: Math.max(useSafeAreaInsets().bottom, LEAST_BOTTOM_SPACING),
})
