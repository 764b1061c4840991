import { useContext } from 'react'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '../../atoms'
import { isSingleEmoji } from './is-single-emoji'
import { RatingPosition } from './rating-position'

/** The frame around the options would cut off a ring outside. */
const ringInside = { outlineOffset: -3 }

interface Props {
  /** Drawn in place of the text. */
  icon?: string
  text?: string
  selected?: boolean
  onPress?: () => void
  disabled?: boolean
  /** Said when the option is the chosen one but doesn't look selected, as a star among filled ones. */
  'aria-checked'?: boolean
  accessibilityLabel?: string
}

/** One choice of a rating. */
export const RatingOption = ({
  icon,
  text = '',
  selected = false,
  onPress,
  disabled = false,
  'aria-checked': isChecked = selected,
  accessibilityLabel,
}: Props) => {
  const position = useContext(RatingPosition)
  const isPicture = !!icon || isSingleEmoji(text)

  return (
    <Touchable
      testID="rating-option-wrapper"
      accessibilityRole="radio"
      aria-checked={isChecked}
      accessibilityLabel={accessibilityLabel ?? (isPicture ? position : text)}
      disabled={disabled}
      onPress={onPress}
      style={[
        tw`grow content-center items-center justify-center ${isPicture ? 'rounded-full px-0.5 py-1.5' : 'p-[15px]'}
        ${selected ? 'bg-main' : 'bg-light'}`,
        ringInside,
      ]}
    >
      {icon ? (
        <Icon icon={icon} size={40} fill={colors.icon.default} testID="RatingOption" />
      ) : (
        <Typography type={isPicture ? 'h2' : 'h3'} text={text} testID="RatingOption" />
      )}
    </Touchable>
  )
}
