/*
 * Draws rows of an icon and a text, in the order given.
 */
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'

interface Props {
  /**
   * The icon is also the row's React key, so two steps of one list must not share it. The rows'
   * test ids count from 0, as in `SetPermissionsStep-0`.
   */
  steps: { icon: string; text: string }[]
  testID: string
}

/** What a permission is good for, a line each. */
export const PermissionSteps = ({ steps, testID }: Props) => (
  <View style={tw`gap-6`}>
    {steps.map(({ icon, text }, index) => (
      <View key={icon} testID={`${testID}-${index}`} style={tw`flex-row items-center gap-4`}>
        <Icon icon={icon} size={24} fill={colors.icon.default} />
        <View style={tw`shrink`}>
          <Typography type="body" text={text} extraStyle="text-black-1" />
        </View>
      </View>
    ))}
  </View>
)
