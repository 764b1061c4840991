import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { logEventMixpanel } from '~/packages/analytics'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { openOutside } from '~/packages/platform/links'
import { restart } from '~/packages/platform/restart'
import { isSignedIn } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Typography, TypographyWithLinks } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { navigationRef } from '../root-navigation'

export const supportUrl = `mailto:${Config.SUPPORT_EMAIL}`

const openSupport = async () => {
  if (!(await openOutside(supportUrl))) await openOutside(`${Config.WEBSITE_URL}/de/app/support`)
}

const leaveFailedScreen = async () => {
  if (navigationRef.canGoBack()) return navigationRef.goBack()
  const route = (await isSignedIn())
    ? { name: 'TabNavigator', params: { screen: 'Home', params: {} } }
    : { name: 'WelcomeScreen', params: { deeplinkRedirect: null } }
  navigationRef.resetRoot({ index: 0, routes: [route] })
}

interface Props {
  resetError: () => void
  allowRestart?: boolean
  /** That of the header above it. */
  background?: 'light' | 'main'
}

/** Stands in place of what could not be drawn or loaded. It needs nothing that would have to be fetched first. */
export const FallbackComponent = ({ resetError, allowRestart = true, background = 'light' }: Props) => {
  const { t } = useTranslation()
  const { top } = useSafeAreaInsets()

  const tryAgain = async () => {
    await leaveFailedScreen()
    resetError()
  }

  const restartApplication = () => {
    logEventMixpanel({ eventName: 'error_boundary_restart_app' })
    Sentry.captureMessage('Force restart the app')
    restart()
  }

  return (
    <ScrollView
      testID="FallbackComponentContainer"
      style={tw`bg-${background}`}
      contentContainerStyle={[tw`grow justify-center gap-6 p-5`, { paddingTop: top + 20 }]}
    >
      <Typography type="h3" textAlign="left" text={t('global.error_boundary.header')} />
      <TypographyWithLinks text={t('global.error_boundary.error_message_with_support')} onLinkPress={openSupport} />
      <View style={tw`gap-4`}>
        {navigationRef.isReady() && (
          <Button testID="TryAgainButton" text={t('global.error_boundary.try_again')} onPress={tryAgain} />
        )}
        {allowRestart && (
          <Button
            testID="RestartButton"
            type="tertiary"
            text={t('global.error_boundary.restart')}
            onPress={restartApplication}
          />
        )}
      </View>
    </ScrollView>
  )
}
