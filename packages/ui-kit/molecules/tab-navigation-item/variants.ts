import { colors, featureConfigurations } from '~/packages/theme'

const { activeColor, boldText, color } = featureConfigurations.ui.tabNavigationItem
const weight = boldText ? ' font-bold' : ''

export const TEXT_VARIANTS = {
  default: `text-tertiary text-typography-tertiary text-${color}${weight}`,
  active: `text-tertiary text-${activeColor}${weight}`,
}

export const ICON_COLOR_VARIANTS = {
  default: colors.icon.default,
  active: activeColor === 'accent' ? colors.accent : colors.dark,
}
