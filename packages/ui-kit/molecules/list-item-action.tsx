import type { ComponentProps, PropsWithChildren, ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Fade, Icon, iconExists, Image, Pill, Touchable, Typography } from '../atoms'
import type { IconDescriptor } from './icon-descriptor'

export interface ListItemActionProps extends PropsWithChildren {
  primaryLabel?: string
  secondaryLabel?: string
  /** Stands at the right: a text, or an element of the caller's own. */
  value?: ReactNode
  /** Without it the row only informs. */
  onPress?: () => void
  onIconPress?: () => void
  icon?: IconDescriptor
  /** The icon takes the place of the arrow. */
  iconOnRight?: boolean
  image?: Pick<ComponentProps<typeof Image>, 'source' | 'size' | 'containerStyle'>
  pill?: ComponentProps<typeof Pill>
  /** Leaves the arrow out. */
  infoMode?: boolean
  disabled?: boolean
  /** On a dark ground. */
  inverted?: boolean
  childrenPosition?: 'under' | 'middle'
  /** Without it each text has as many lines as it needs: much of it is data, and nobody can guess what is cut off. */
  numberOfLinesOverride?: { primaryLabel?: number; secondaryLabel?: number; value?: number }
  testID?: string
  accessibilityLabel?: string
  /** False where what stands around the row already is the button. */
  useAccessibilityRole?: boolean
  listItemParentResponsibleForYPadding?: boolean
  valueStyle?: string
  leftIconStyle?: StyleProp<ViewStyle>
  primaryLabelExtraStyle?: string
  secondaryLabelExtraStyle?: string
}

/** The labels begin where a divider does whose margin has the picture's size as its name. */
const IMAGE_GAPS = { s: 'mr-5', m: 'mr-5.5', l: 'mr-4' }

const LONGEST_BESIDE_LABELS = 12

export const ListItemAction = ({
  primaryLabel,
  secondaryLabel,
  value,
  onPress,
  onIconPress,
  icon,
  iconOnRight = false,
  image,
  pill,
  infoMode = false,
  disabled = false,
  inverted = false,
  children,
  childrenPosition = 'under',
  numberOfLinesOverride = {},
  testID = '',
  accessibilityLabel,
  useAccessibilityRole = true,
  listItemParentResponsibleForYPadding = false,
  valueStyle,
  leftIconStyle,
  primaryLabelExtraStyle,
  secondaryLabelExtraStyle,
}: ListItemActionProps) => {
  const shownIcon = icon && iconExists(icon.icon) && <Icon {...icon} />
  const hasTextValue = typeof value === 'string' && value !== ''
  // A price or a number stays at the right. Anything longer that finds no room beside the labels goes under them.
  const isBesideLabels = hasTextValue && value.length <= LONGEST_BESIDE_LABELS && !pill

  const content = (
    <>
      <View
        style={tw`min-h-11 flex-row items-center justify-between py-2.5
          ${listItemParentResponsibleForYPadding ? '-my-2.5' : ''}`} // the parent's padding can be pressed too
      >
        {shownIcon && !iconOnRight && <View style={[tw`pl-1 pr-3`, leftIconStyle]}>{shownIcon}</View>}
        {image && (
          <View style={tw`${IMAGE_GAPS[image.size]} ${image.containerStyle ?? ''}`}>
            <Image source={image.source} size={image.size} />
          </View>
        )}
        <View style={tw`flex-1 flex-row flex-wrap items-center gap-x-2 gap-y-1`}>
          {/* As wide as its longest word at least: large letters send also a number below. */}
          <View style={isBesideLabels ? [tw`max-w-full flex-1`, { minWidth: 'auto' }] : tw`shrink grow`}>
            {!!primaryLabel && (
              <Typography
                type="primary"
                text={primaryLabel}
                inverted={inverted}
                disabled={disabled}
                numberOfLines={numberOfLinesOverride.primaryLabel}
                extraStyle={primaryLabelExtraStyle}
                testID={`${testID}-primary-label`}
              />
            )}
            {!!secondaryLabel && (
              <Typography
                text={secondaryLabel}
                inverted={inverted}
                numberOfLines={numberOfLinesOverride.secondaryLabel}
                extraStyle={secondaryLabelExtraStyle}
                testID={`${testID}-secondary-label`}
              />
            )}
            {childrenPosition === 'middle' && children}
          </View>
          {hasTextValue && (
            <View style={tw`shrink`}>
              <Typography
                text={value}
                inverted={inverted}
                disabled={disabled}
                numberOfLines={numberOfLinesOverride.value}
                extraStyle={valueStyle}
                testID={`${testID}-value`}
              />
            </View>
          )}
          {pill && (
            <Fade inMs={400} outMs={800} style={tw`shrink`}>
              <Pill {...pill} />
            </Fade>
          )}
        </View>
        {typeof value !== 'string' && value}
        {shownIcon && iconOnRight && !onIconPress && <View style={tw`ml-2`}>{shownIcon}</View>}
        {!infoMode && !iconOnRight && (
          <View style={tw`ml-2`}>
            <Icon
              icon="ChevronRightIcon"
              size={24}
              fill={disabled ? colors.black[5] : colors.icon.default}
              testID={icon?.testID}
            />
          </View>
        )}
      </View>
      {childrenPosition === 'under' && children}
    </>
  )

  const row = onPress ? (
    <Touchable
      testID={testID}
      accessibilityRole={useAccessibilityRole ? 'button' : undefined}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      style={tw`${onIconPress ? 'flex-1' : ''}`}
    >
      {content}
    </Touchable>
  ) : (
    <View
      testID={testID}
      {...(accessibilityLabel && { accessible: true, role: 'group', accessibilityLabel })}
      style={tw`${onIconPress ? 'flex-1' : ''}`}
    >
      {content}
    </View>
  )
  if (!onIconPress || !icon || !shownIcon || !iconOnRight) return row

  // A button can't stand inside another one: screen readers and the keyboard wouldn't reach it.
  return (
    <View style={tw`flex-row items-center`}>
      {row}
      <View style={tw`ml-2`}>
        <Icon {...icon} handlePress={onIconPress} accessibilityRole="button" accessibilityLabel={primaryLabel} />
      </View>
    </View>
  )
}
