import { StatusBar, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'

/** An iPhone doesn't tell how high its status bar is. */
const top = (StatusBar.currentHeight ?? 30) + 40

/** Every touch goes through to the screen below. */
export const Banner = () => {
  const { t } = useTranslation()
  return (
    <View
      testID="TestEnvironmentOverlay"
      style={[tw`absolute inset-x-0 items-center`, { top, zIndex: 100, pointerEvents: 'none' }]}
    >
      <View style={tw`flex-row items-center rounded-medium border border-black-2 bg-white-1 px-4 py-2`}>
        <Icon icon="WarningIcon" fill={colors.warning} />
        <Typography type="h2" warning text={` ${t('features.identity.test.test_environment')}`} />
      </View>
    </View>
  )
}
