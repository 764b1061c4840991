import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useColumnWidth } from '~/packages/ui-kit'

const SPACING_BETWEEN_CARDS = 48

export const useCarouselSizes = () => {
  const width = useColumnWidth()
  const { left, right } = useSafeAreaInsets()
  const SCREEN_WIDTH = width - left - right
  return {
    SCREEN_WIDTH,
    CARD_WIDTH: SCREEN_WIDTH,
    SPACING_BETWEEN_CARDS,
    /** From one card to the next. */
    FULL_CARD_WIDTH: SCREEN_WIDTH + SPACING_BETWEEN_CARDS,
  }
}
