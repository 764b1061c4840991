/*
 * Draws the registry's logo at a fixed height of 54, and wraps it in a button named after the app
 * only when there is something to press.
 */
import { Config } from '~/packages/constants'
import { featureConfigurations } from '~/packages/theme'
import { iconRegistry } from './icon/icon-registry'
import { Touchable } from './touchable'

const width = featureConfigurations.ui.logo.shape === 'rectangle' ? 220 : 54

/** The edition's logo, made for a dark ground. */
export const Logo = ({ onPress }: { onPress?: () => void }) => {
  // The registry's type allows a missing entry, which then shows nothing.
  const Picture = iconRegistry.Logo
  if (!Picture) return null

  const picture = <Picture width={width} height={54} />
  return onPress ? (
    <Touchable accessibilityRole="button" accessibilityLabel={Config.APP_NAME} onPress={onPress}>
      {picture}
    </Touchable>
  ) : (
    picture
  )
}
