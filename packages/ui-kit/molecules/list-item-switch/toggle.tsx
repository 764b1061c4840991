import { Switch } from 'react-native'
import { colors } from '~/packages/theme'

export interface ToggleProps {
  value: boolean
  onValueChange: (isOn: boolean) => void
  activeColor: string
  disabled: boolean
  testID?: string
}

/** The phone's own switch. The row around it speaks for it. */
export const Toggle = ({ activeColor, ...props }: ToggleProps) => (
  <Switch
    {...props}
    accessible={false}
    importantForAccessibility="no-hide-descendants"
    trackColor={{ false: colors.black[4], true: activeColor }}
    thumbColor={colors.main}
    ios_backgroundColor={colors.black[4]}
  />
)
