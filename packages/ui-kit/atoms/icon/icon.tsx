import { memo } from 'react'
import { Touchable } from '../touchable'
import { iconRegistry } from './icon-registry'
import type { PictureProps } from './picture'

interface IconProps extends Omit<PictureProps, 'width' | 'height'> {
  /** A name of the registry. An unknown one draws nothing. */
  icon?: string
  /** Width and height. Without it the picture keeps its own size. */
  size?: number
  handlePress?: () => void
}

const SMALLEST_TARGET = 44

/** Names also come from the service: "constructor" is none. */
const pictureOf = (name = '') => (Object.hasOwn(iconRegistry, name) ? iconRegistry[name] : undefined)

export const iconExists = (name?: string) => pictureOf(name) !== undefined

export const Icon = memo(function Icon({ icon, size, handlePress, ...props }: IconProps) {
  const Picture = pictureOf(icon)
  if (!Picture) return null

  const measures = size ? { width: size, height: size } : undefined
  if (!handlePress) return <Picture {...props} {...measures} />

  // A small picture is as easy to hit as a button, and takes no more room than before.
  const padding = Math.max(0, (SMALLEST_TARGET - (size || 24)) / 2)
  // A screen reader meets one control, not a control with a picture of the same name inside.
  const { accessibilityLabel, accessibilityRole = 'button', ...looks } = props
  return (
    <Touchable
      onPress={handlePress}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      style={{ padding, margin: -padding }}
    >
      <Picture {...looks} {...measures} />
    </Touchable>
  )
})
