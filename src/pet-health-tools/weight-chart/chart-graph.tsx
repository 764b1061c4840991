/*
 * Draws one line of weights and lets a finger or a screen reader step through its points. The data
 * is laid out once for a given width and range, and the placed points go to the hook that tracks
 * the chosen one. That point then drives the tool tip, the spoken text and the hold on the page's
 * scrolling.
 */
import { memo, useEffect, useMemo, useRef } from 'react'
import { AccessibilityInfo, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Svg from 'react-native-svg'
import { useTranslation } from '~/packages/localisation'
import { useColumnWidth } from '~/packages/ui-kit'
import type { ChartRange, GroupRange, RawDataPoint } from './chart-types'
import { GraphLines } from './graph-lines'
import { useKeepPageStill } from './keep-page-still'
import { GRAPH_HEIGHT, layOutGraph } from './lay-out-graph'
import { pointTexts } from './point-texts'
import { RANGE_TEXTS } from './range-texts'
import { ToolTip } from './tool-tip'
import { useChosenPoint } from './use-chosen-point'

interface Props {
  data: RawDataPoint[]
  unit: string
  /** Told whether the weight of a point is shown. */
  setToolTipActive: (isActive: boolean) => void
  /** Absent for the whole history, as is `groupRange`. */
  range?: ChartRange
  groupRange?: GroupRange
}

/** One line of weights. A finger that rests on it reads the weights one by one. */
export const ChartGraph = memo(function ChartGraph({ data, unit, setToolTipActive, range, groupRange }: Props) {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.charts' })
  const width = useColumnWidth()
  // Choosing a point renders this component again. The memo keeps the layout the same object, so
  // the memoised lines and axes needn't be drawn anew.
  const layout = useMemo(() => layOutGraph({ data, range, groupRange, width }), [data, range, groupRange, width])
  const { chosen, gesture, controls } = useChosenPoint(layout.points, setToolTipActive)
  const view = useRef<View>(null)
  useKeepPageStill(view, chosen !== undefined)

  // With no point chosen the newest one is read, as the points run from old to new. It serves only
  // as the spoken value, for the tool tip needs a chosen point. An empty graph has neither.
  const read = chosen ?? layout.points.at(-1)
  const texts = read && pointTexts({ ...read, unit, averageText: t('average') })
  const spoken = texts && `${texts.weight} ${texts.date}`
  // Announces chosen points only, so a graph that has just appeared doesn't speak up by itself.
  useEffect(() => {
    if (chosen && spoken) AccessibilityInfo.announceForAccessibility(spoken)
  }, [chosen, spoken])

  return (
    <GestureDetector gesture={gesture} touchAction="manipulation">
      <View
        ref={view}
        accessible
        accessibilityRole="adjustable"
        aria-label={t(RANGE_TEXTS[range ?? 'allTime'])}
        aria-valuetext={spoken}
        style={{ width, height: GRAPH_HEIGHT }}
        {...controls}
      >
        <Svg width={width} height={GRAPH_HEIGHT}>
          <GraphLines layout={layout} width={width} />
          {chosen && texts && <ToolTip x={chosen.x} y={chosen.y} width={width} {...texts} />}
        </Svg>
      </View>
    </GestureDetector>
  )
})
