/*
 * Draws one mark as two circles, the small light one last so that it stays on top.
 */
import { Circle } from 'react-native-svg'
import { colors } from '~/packages/theme'

interface Props {
  x: number
  y: number
}

/** Marks a weighing on the line. */
export const DataPoint = ({ x, y }: Props) => (
  <>
    <Circle cx={x} cy={y} r={6} fill={colors.accent} />
    <Circle cx={x} cy={y} r={2} fill={colors.light} />
  </>
)
