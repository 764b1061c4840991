/*
 * Draws the time left as a sector that starts at the top: 150 of 600 seconds make 90 degrees. A
 * full share needs the plain circle, because a 360 degree arc would start and end at practically
 * the same point, which leaves SVG no arc to draw.
 */
import Svg, { Circle, Path } from 'react-native-svg'
import { colors } from '~/packages/theme'
import { describeArc } from './describe-arc'

interface Props {
  /** In seconds. */
  fullDuration?: number
  timeRemainingInSeconds?: number
}

/** A pie of which the part is bright that is left. */
export const AnimatedCircle = ({ fullDuration = 600, timeRemainingInSeconds = 600 }: Props) => (
  <Svg width={30} height={30}>
    {timeRemainingInSeconds === fullDuration ? (
      <Circle cx={15} cy={15} r={14} fill={colors.white[1]} />
    ) : (
      <Path d={describeArc(15, 15, 15, 0, (timeRemainingInSeconds / fullDuration) * 360)} fill={colors.white[1]} />
    )}
    <Circle cx={15} cy={15} r={14} fill={colors.white[3]} stroke={colors.white[3]} />
  </Svg>
)
