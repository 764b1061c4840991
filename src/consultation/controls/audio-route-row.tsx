import type { ReactNode } from 'react'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'

interface Props {
  icon: string
  text: string
  /** For one of several to choose from. */
  isSelected?: boolean
  disabled?: boolean
  onPress: () => void
  /** Stands at the right. */
  children?: ReactNode
  testID: string
}

export const AudioRouteRow = ({ icon, text, isSelected, disabled = false, onPress, children, testID }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole={isSelected === undefined ? 'button' : 'radio'}
    aria-checked={isSelected}
    disabled={disabled}
    onPress={onPress}
    style={tw`min-h-14 flex-row items-center gap-4`}
  >
    <Icon icon={icon} size={24} fill={disabled ? colors.white[3] : colors.white[1]} />
    <Typography type="primary" inverted disabled={disabled} text={text} extraStyle="shrink grow" />
    {children}
    {isSelected && <Icon icon="CheckMarkIcon" size={24} fill={colors.white[1]} />}
  </Touchable>
)
