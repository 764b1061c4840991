import { Platform, type ViewStyle } from 'react-native'
import type { ChartRange } from './chart-types'

/** Only the graph that is shown takes touches; in the browser also only that one takes the focus. */
const styleOf = (isShown: boolean) =>
  ({
    opacity: isShown ? 1 : 0,
    zIndex: isShown ? 1 : -1,
    ...(Platform.OS === 'web' && { visibility: isShown ? 'visible' : 'hidden' }),
  }) as ViewStyle

/** How the four graphs that lie above each other are shown and hidden. */
export const useChartGraphsAnimatedStyle = (selectedRange: ChartRange) => ({
  allTimeGraphAnimatedStyle: styleOf(selectedRange === 'allTime'),
  yearTimeGraphAnimatedStyle: styleOf(selectedRange === 'year'),
  quarterTimeGraphAnimatedStyle: styleOf(selectedRange === 'quarter'),
  monthTimeGraphAnimatedStyle: styleOf(selectedRange === 'month'),
})
