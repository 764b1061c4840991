import { View, type DimensionValue } from 'react-native'
import { tw } from '~/packages/theme'
import { useReducedMotion } from '../../motion/use-reduced-motion'
import { Sheen } from './sheen'

interface Props {
  width?: DimensionValue
  height?: DimensionValue
  /** Such as "bg-light opacity-30" on a dark card. */
  extraStyle?: string
  testID?: string
}

/** Stands in the place and the size of something that is still loading. */
export const Shimmer = ({ width = '100%', height = 20, extraStyle = '', testID }: Props) => {
  const isReduced = useReducedMotion()
  return (
    <View testID={testID} aria-hidden style={[tw`overflow-hidden rounded bg-black-5 ${extraStyle}`, { width, height }]}>
      {!isReduced && <Sheen />}
    </View>
  )
}
