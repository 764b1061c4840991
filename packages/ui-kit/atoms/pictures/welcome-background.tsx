import { View, type StyleProp, type ViewStyle } from 'react-native'
import { colors } from '~/packages/theme'
import { brand } from '~/packages/ui-kit/atoms/pictures/brands/running'
import { paintsOf } from './drawings/drawing'

const backgroundColor = paintsOf(colors)[brand.welcomeGround]

/** The ground of the first screen; it reaches every edge. */
export const WelcomeBackground = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ backgroundColor }, style]} />
)
