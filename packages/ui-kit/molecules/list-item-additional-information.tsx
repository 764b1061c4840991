import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { BASE_CLASSES, Icon, TEXT_COLOR } from '../atoms'
import { SizedText } from '../atoms/typography/sized-text'

interface Props {
  text?: ReactNode
  type?: 'default' | 'warning'
  icon?: string
  textAlign?: 'left' | 'center' | 'right'
  /** On a dark ground. */
  inverted?: boolean
  /** In a tinted box. */
  withAttention?: boolean
  /** A dot before the text says that it is new. */
  showUpdateIndicator?: boolean
  extraStyle?: string
  /** Stands in place of the text. */
  textComponentOverride?: ReactNode
  testID?: string
}

/** A line that informs, such as a note under a list. */
export const ListItemAdditionalInformation = memo(function ListItemAdditionalInformation({
  text = '',
  type = 'default',
  icon,
  textAlign = 'left',
  inverted = false,
  withAttention = false,
  showUpdateIndicator = false,
  extraStyle = '',
  textComponentOverride,
  testID,
}: Props) {
  const isWarning = type === 'warning'
  // Grey can't be read on a tint.
  const color = withAttention ? TEXT_COLOR.primary.default : TEXT_COLOR.secondary.default
  const box = withAttention ? 'rounded-lg bg-attention px-4 py-3' : 'bg-transparent pb-3 pt-1'
  return (
    <View testID={testID} style={tw`flex-row items-center ${box} ${extraStyle}`}>
      {icon && (
        <View style={tw`mr-[13px]`}>
          <Icon icon={icon} size={24} fill={isWarning ? colors.warning : colors.icon.default} />
        </View>
      )}
      {showUpdateIndicator && <View style={tw`mr-3 h-3 w-3 rounded-full bg-accent`} />}
      {textComponentOverride ?? (
        <SizedText
          style={tw`${color} ${BASE_CLASSES.secondary} shrink
            ${inverted ? 'text-white-2' : ''} ${isWarning ? 'text-warning' : ''} text-${textAlign}`}
        >
          {text}
        </SizedText>
      )}
    </View>
  )
})
