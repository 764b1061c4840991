import { memo } from 'react'
import { Pressable, type AccessibilityRole, type StyleProp, type ViewStyle } from 'react-native'
import { touchArea } from './touch-area'
import { iconRegistry } from './icon-registry'

export interface IconProps {
  /** A name of the registry. An unknown one draws nothing. */
  icon?: string
  /** Width and height. Without it the picture keeps its own size. */
  size?: number
  fill?: string
  handlePress?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
  accessibilityRole?: AccessibilityRole
}

const pictureOf = (name = '') => (Object.hasOwn(iconRegistry, name) ? iconRegistry[name] : undefined)

export const iconExists = (name?: string) => pictureOf(name) !== undefined

export const Icon = memo(function Icon({ icon, size, handlePress, ...props }: IconProps) {
  const Picture = pictureOf(icon)
  if (!Picture) return null

  const measures = size ? { width: size, height: size } : undefined
  if (!handlePress) return <Picture {...props} {...measures} />

  const { accessibilityLabel, accessibilityRole, ...looks } = props
  return (
    <Pressable
      onPress={handlePress}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      {...touchArea(size || 24)}
    >
      <Picture {...looks} {...measures} />
    </Pressable>
  )
})
