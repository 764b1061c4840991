/*
 * Shows the four ranges as a row of pills over the top of the chart and reports the one that is
 * pressed. The selected range belongs to the parent, so a press only tracks the event and calls
 * the setter, and the new highlight comes back as a prop.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { useColumnWidth } from '~/packages/ui-kit'
import { Pill, Touchable } from '~/packages/ui-kit/atoms'
import type { ChartRange } from './chart-types'
import { RANGE_TEXTS } from './range-texts'

/**
 * The pills stand in this order. The event names go to analytics and differ from the range keys,
 * so a key can't be sent in their place.
 */
const ranges: { range: ChartRange; event: string }[] = [
  { range: 'month', event: 'monthly' },
  { range: 'quarter', event: 'quarterly' },
  { range: 'year', event: 'yearly' },
  { range: 'allTime', event: 'all_time' },
]

/** The last range may not cover the unit. */
const paddingIn = (width: number) => {
  // A column 390 wide gets px-4, one of 360 gets px-3 and one of 320 gets px-2.
  if (width >= 380) return 'px-4'
  return width >= 340 ? 'px-3' : 'px-2'
}

interface Props {
  range: ChartRange
  setRange: (range: ChartRange) => void
  /** The weight of a point then takes the place of the ranges. */
  toolTipActive: boolean
}

export const RangeSelector = memo(function RangeSelector({ range, setRange, toolTipActive }: Props) {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.charts' })
  const padding = paddingIn(useColumnWidth())
  // The row itself takes no touches, so a finger between the pills reaches the graph below.
  return (
    <View
      pointerEvents="box-none"
      style={[tw`absolute left-2 right-0 top-2 flex-row gap-2`, { zIndex: toolTipActive ? 0 : 20 }]}
    >
      {ranges.map(({ range: offered, event }) => (
        <Touchable
          key={offered}
          testID={`ChartRange_${offered}`}
          accessibilityRole="button"
          aria-selected={offered === range}
          style={tw`-my-2 py-2`}
          onPress={() => {
            handleEventTracker('health_tool_weight_chart_range', { range: event })
            setRange(offered)
          }}
        >
          <Pill
            text={t(RANGE_TEXTS[offered])}
            textStyle="text-sm"
            maxFontSizeMultiplier={1} // the row has no room for more
            containerStyle={padding}
            variant={offered === range ? 'active' : 'default'}
          />
        </Touchable>
      ))}
    </View>
  )
})
