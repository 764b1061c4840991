/*
 * Draws the weight and date of one graph point as SVG: a vertical guide through the point, a round
 * marker on it, and a box with two lines of text at the top. The marker and guide keep the true x,
 * while the box may slide sideways to stay inside the graph. SVG paints in order, so the circles
 * must follow the guide and the texts must follow the box.
 */
import { Circle, Line, Rect, Text } from 'react-native-svg'
import { colors } from '~/packages/theme'
import { CHART_SIZE } from './chart-constants'
import { PLOT_BOTTOM } from './lay-out-graph'
import { useGetFont } from './use-get-font'

const tooltip = { topOffset: 8, rectWidth: 95, rectHeight: 43, tooltipRadius: 10 }
const TOP = tooltip.topOffset / 2
/**
 * Where the guide stops on either side of the point. Its square cap adds half the stroke width of
 * 2, so it ends 8 from the centre, under the circle of radius 8.5.
 */
const MARKER_RADIUS = 9

interface Props {
  /** The point that it belongs to. */
  x: number
  y: number
  weight: string
  date: string
  /** Of the graph: the box stays inside. */
  width: number
}

/** Tells the weight and the date of a point, above the line. */
export const ToolTip = ({ x, y, weight, date, width }: Props) => {
  const weightFont = useGetFont({ fontSize: 14, extraStyle: { fontWeight: 'bold' } })
  const dateFont = useGetFont({ fontSize: 11.5 })
  const margin = tooltip.rectWidth / 2 + tooltip.topOffset
  // With a width of 390 the margin is 55.5, so a point at x 10 gets its box centred on 55.5, with
  // the left edge at 8.
  const middle = Math.min(Math.max(x, margin), width - margin)
  const guide = { x1: x, x2: x, stroke: colors.black[2], strokeWidth: 2, strokeLinecap: 'square' } as const
  const box = {
    x: middle - tooltip.rectWidth / 2,
    y: TOP,
    width: tooltip.rectWidth,
    height: tooltip.rectHeight,
    rx: tooltip.tooltipRadius,
  }

  return (
    <>
      <Line {...guide} y1={y - MARKER_RADIUS} y2={CHART_SIZE.paddingTop - TOP} />
      <Line {...guide} y1={y + MARKER_RADIUS} y2={PLOT_BOTTOM} />
      <Circle cx={x} cy={y} r={8.5} fill={colors.light} />
      <Circle cx={x} cy={y} r={6.5} fill={colors.accent} />
      <Rect {...box} fill={colors.white[1]} />
      <Rect {...box} fill={colors.black[5]} stroke={colors.black[3]} />
      <Text x={middle} y={TOP + 19} textAnchor="middle" fill={colors.typography.primary} {...weightFont}>
        {weight}
      </Text>
      <Text x={middle} y={TOP + 35} textAnchor="middle" fill={colors.typography.secondary} {...dateFont}>
        {date}
      </Text>
    </>
  )
}
