import { memo } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, Typography } from '../atoms'
import type { IconDescriptor } from './icon-descriptor'

/** With a negative margin the line reaches over the padding of what it stands in. */
const margins = { default: -24, minor: -16, zero: 9, s: 44, m: 60, l: 78 }

interface Props {
  /** Stands over the middle of the line. */
  text?: string
  icon?: IconDescriptor
  transparent?: boolean
  /** On a dark ground. */
  inverted?: boolean
  marginLeft?: keyof typeof margins
  marginRight?: keyof typeof margins
  marginLeftOverride?: number
  marginRightOverride?: number
  extraStyle?: string
}

export const ListItemDivider = memo(function ListItemDivider({
  text,
  icon,
  transparent = false,
  inverted = false,
  marginLeft = 'default',
  marginRight = 'default',
  marginLeftOverride = margins[marginLeft],
  marginRightOverride = margins[marginRight],
  extraStyle = '',
}: Props) {
  const color = inverted ? 'border-white-4' : transparent ? 'border-transparent' : 'border-black-5'
  return (
    <View testID="ListItemDivider" style={tw`items-center`}>
      <View
        style={tw.style(
          `my-2 self-stretch border-b ${color}`,
          { marginLeft: marginLeftOverride, marginRight: marginRightOverride },
          extraStyle,
        )}
      />
      {text && (
        <View style={tw`absolute -top-0.5 bg-white-1 px-7`}>
          <Typography text={text} />
        </View>
      )}
      {icon && (
        <View style={tw`absolute -top-0.5 bg-white-1 px-3`}>
          <Icon {...icon} />
        </View>
      )}
    </View>
  )
})
