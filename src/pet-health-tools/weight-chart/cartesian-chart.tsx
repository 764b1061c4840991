/*
 * Lays four graphs of the same weights over each other and shows the one for the selected range.
 * The whole history goes to its graph as it is, while the other three first split it into pages by
 * year, quarter or month. The range flows down from the state here to the selector and the layers.
 * Whether a tool tip is open flows up from the graphs through a setter, and from there to the
 * selector, which then steps behind the weight.
 */
import { memo, useMemo, useState, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Gliding } from '~/packages/ui-kit/atoms'
import { CHART_SIZE } from './chart-constants'
import { ChartGraph } from './chart-graph'
import { ChartGraphList } from './chart-graph-list'
import type { ChartRange, GroupedDataPoints, RawDataPoint } from './chart-types'
import { ChartUnit } from './chart-unit'
import { groupDataByMonth, groupDataByQuarter, groupDataByYear } from './group-data'
import { GRAPH_HEIGHT } from './lay-out-graph'
import { RangeSelector } from './range-selector'
import { useChartGraphsAnimatedStyle } from './use-chart-graphs-animated-style'

const SWITCH_MS = 200

interface Props {
  /** In the unit that is shown. */
  data: RawDataPoint[]
  unit: string
}

/** The weights since the first weighing, or by year, quarter or month. */
export const CartesianChart = ({ data, unit }: Props) => {
  const [selectedRange, setSelectedRange] = useState<ChartRange>('allTime')
  const [toolTipActive, setToolTipActive] = useState(false)
  const styles = useChartGraphsAnimatedStyle(selectedRange)
  // This object is new on every render, but it is spread into single props, so the memoised graphs
  // still see unchanged values.
  const graph = { data, unit, setToolTipActive }

  return (
    <View testID="CartesianChart" style={tw`border-b border-t border-black-5 bg-white-1`}>
      <View style={[tw`${COLUMN}`, { height: GRAPH_HEIGHT }]}>
        <RangeSelector range={selectedRange} setRange={setSelectedRange} toolTipActive={toolTipActive} />
        <ChartUnit unit={unit} />
        <Layer isShown={selectedRange === 'allTime'} style={styles.allTimeGraphAnimatedStyle}>
          <ChartGraph {...graph} />
        </Layer>
        <Layer isShown={selectedRange === 'year'} style={styles.yearTimeGraphAnimatedStyle}>
          <Pages {...graph} range="year" groupData={groupDataByYear} />
        </Layer>
        <Layer isShown={selectedRange === 'quarter'} style={styles.quarterTimeGraphAnimatedStyle}>
          <Pages {...graph} range="quarter" groupData={groupDataByQuarter} />
        </Layer>
        <Layer isShown={selectedRange === 'month'} style={styles.monthTimeGraphAnimatedStyle}>
          <Pages {...graph} range="month" groupData={groupDataByMonth} />
        </Layer>
      </View>
      <View style={{ height: CHART_SIZE.paddingBottom }} />
    </View>
  )
}

interface LayerProps {
  isShown: boolean
  style: ViewStyle
  children: ReactNode
}

/** Draws a graph when it is first chosen, and keeps it: its pages stay where the owner left them. */
const Layer = ({ isShown, style, children }: LayerProps) => {
  // The layer that is shown at the start begins as true, so its graph is drawn at once and the
  // other three wait.
  const [wasShown, setWasShown] = useState(isShown)
  // Setting state while rendering makes React render this layer again before its children, so the
  // graph appears without an empty frame. The check of wasShown ends this after one extra pass.
  if (isShown && !wasShown) setWasShown(true)
  return (
    <Gliding
      ms={SWITCH_MS}
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[tw`absolute left-0 top-0 w-full`, { height: GRAPH_HEIGHT }, style]}
    >
      {wasShown && children}
    </Gliding>
  )
}

interface PagesProps extends Props {
  range: ChartRange
  /**
   * Has to be the same function on every render, as those from the module are: a new one each time
   * would group the data again and defeat the memo.
   */
  groupData: (points: RawDataPoint[]) => GroupedDataPoints[]
  setToolTipActive: (isActive: boolean) => void
}

/**
 * Without the memo, each opening and closing of a tool tip would render the pages of every range
 * that was visited.
 */
const Pages = memo(function Pages({ data, groupData, ...list }: PagesProps) {
  return <ChartGraphList {...list} data={useMemo(() => groupData(data), [groupData, data])} />
})
