import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { colors } from '~/packages/theme'
import { brand } from '~/packages/ui-kit/atoms/pictures/brands/running'
import { Markup } from '../icon/markup'
import { paintsOf } from './drawings/drawing'

const paints = paintsOf(colors)
const { welcomeScene, welcomeGround, welcomeMargins } = brand

const LOWEST_SCENE = 72

/**
 * The ground reaches every edge of whatever screen. The animals keep their shape: they stand between logo and title,
 * smaller on a low screen, and stay away where there is no room.
 */
export const WelcomeBackground = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const insets = useSafeAreaInsets()
  const window = useWindowDimensions()
  const top = insets.top + welcomeMargins.top
  const height = window.height - insets.bottom - welcomeMargins.bottom - top

  return (
    <View aria-hidden style={[{ backgroundColor: paints[welcomeGround] }, style]}>
      {height >= LOWEST_SCENE && (
        <View style={{ position: 'absolute', top, height, width: '100%' }}>
          <Markup viewBox={welcomeScene.viewBox} markup={welcomeScene.draw(paints)} />
        </View>
      )}
    </View>
  )
}
