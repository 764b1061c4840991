import { Path } from 'react-native-svg'
import { colors } from '~/packages/theme'

interface Props {
  /** From left to right. */
  points: { x: number; y: number }[]
}

const WIDTH = 12

/** Mark the weighings on the line. As two shapes in all, since each shape takes time to draw. */
export const DataPoints = ({ points }: Props) => {
  // A line of no length with round ends is a disc.
  const discs = { d: points.map(({ x, y }) => `M${x} ${y}h.01`).join(''), strokeLinecap: 'round' } as const
  return (
    <>
      <Path {...discs} stroke={colors.accent} strokeWidth={WIDTH} />
      <Path {...discs} stroke={colors.light} strokeWidth={WIDTH / 3} />
    </>
  )
}
