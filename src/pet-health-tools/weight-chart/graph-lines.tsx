import { memo } from 'react'
import { G, Line, Path, Text } from 'react-native-svg'
import { colors } from '~/packages/theme'
import { DataPoints } from './data-points'
import { AXIS_WIDTH, GRAPH_HEIGHT, type layOutGraph } from './lay-out-graph'
import { useGetFont } from './use-get-font'

interface Props {
  layout: ReturnType<typeof layOutGraph>
  width: number
}

/** More labels than this would touch each other at their usual size. */
const ROOMY_LABELS = 10

/** The line with its points and both axes. None of it changes while a finger moves over it. */
export const GraphLines = memo(function GraphLines({ layout, width }: Props) {
  const font = useGetFont()
  const smallFont = useGetFont({ fontSize: 11 })
  const label = { fill: colors.black[2], ...font }
  const timeLabel = layout.timeTicks.length > ROOMY_LABELS ? { ...label, ...smallFont } : label
  return (
    <>
      {layout.weightTicks.map(tick => (
        <G key={tick.label}>
          <Line x1={0} x2={width - AXIS_WIDTH} y1={tick.y} y2={tick.y} stroke={colors.black[4]} />
          <Text x={width - 4} y={tick.y + 4} textAnchor="end" {...label}>
            {tick.label}
          </Text>
        </G>
      ))}
      {layout.timeTicks.map(tick => (
        <Text key={tick.x} x={tick.x} y={GRAPH_HEIGHT - 5} textAnchor="middle" {...timeLabel}>
          {tick.label}
        </Text>
      ))}
      <Path d={layout.curve} fill="none" stroke={colors.accent} strokeWidth={3} />
      {!layout.isCrowded && <DataPoints points={layout.points} />}
    </>
  )
})
