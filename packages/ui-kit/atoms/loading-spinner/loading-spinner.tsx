/*
 * Shows an icon of the edition's style inside a box that turns it, within a container that can
 * fade or fill the room. The end-to-end switch is asked first and yields an empty view, even for a
 * spinner that isn't visible.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Config } from '~/packages/constants'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Fade } from '../../motion/fade'
import { Icon } from '../icon/icon'
import { Turning } from './turning'

const SPINNER_ICON =
  featureConfigurations.ui.loadingSpinner.corner === 'rounded' ? 'LoadingSpinnerRoundedIcon' : 'LoadingSpinnerIcon'

interface Props {
  visible?: boolean
  /** Centred in all the room that there is. */
  fullScreen?: boolean
  withFadeAnimation?: boolean
  /**
   * Sets both the turning box and the icon, so the icon turns about its own centre. `extraStyle`
   * comes later and can override the box alone.
   */
  size?: number
  fill?: string
  alignment?: ViewStyle['alignSelf']
  extraStyle?: StyleProp<ViewStyle>
  testID?: string
}

export const LoadingSpinner = ({
  visible = true,
  fullScreen = false,
  withFadeAnimation = false,
  size = 56,
  fill = colors.accent,
  alignment,
  extraStyle,
  testID,
}: Props) => {
  // A screen that never comes to rest would keep end-to-end tests waiting.
  if (Config.E2E) return <View />
  if (!visible) return null

  const Container = withFadeAnimation ? Fade : View
  // In full screen a given `testID` goes to the container and to the turning part alike.
  return (
    <Container
      style={fullScreen && tw`flex-1 items-center justify-center`}
      testID={fullScreen ? (testID ?? 'SpinnerContainer') : undefined}
    >
      <Turning
        testID={testID ?? 'LoadingSpinner'}
        style={[{ width: size, height: size, alignSelf: alignment }, extraStyle]}
      >
        <Icon icon={SPINNER_ICON} size={size} fill={fill} />
      </Turning>
    </Container>
  )
}
