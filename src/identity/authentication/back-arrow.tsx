/*
 * Draws an arrow that fades in after 100 ms and goes back one step in the navigation; placed
 * absolutely, it takes no room in the layout, and its users render it after their content so that
 * it lies on top.
 */
import { useNavigation } from '@react-navigation/native'
import { Pressable } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Fade, Icon } from '~/packages/ui-kit/atoms'

/** Lies over the top corner of the sign-in and closes it. */
export const BackArrow = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Fade delayMs={100} style={tw`absolute left-3 top-1`}>
      <Pressable
        testID="AuthenticationScreenBackIcon"
        role="button"
        aria-label={t('global.error_boundary.go_back')}
        onPress={() => navigation.goBack()}
        style={tw`p-2.5`}
      >
        <Icon icon="ArrowBackIcon" size={24} fill={colors.icon.default} />
      </Pressable>
    </Fade>
  )
}
