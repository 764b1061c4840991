/*
 * Shows a spinner over the whole window while `startCheckinFlow` works on the requested check-in.
 * The effect starts it with the choice from the route, and this dialog closes once the start has
 * settled. A rejected start also opens the failure dialog, which is handed the same choice so that
 * a retry can repeat it.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { DialogType, navigate, useDialog, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { ModalWindow, useHasPassed } from '~/packages/ui-kit'
import { Fade, Icon, LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useCheckinFlow } from './use-checkin-flow'

/**
 * A start that settles within five seconds shows the spinner alone; after that a close button
 * fades in.
 */
const PATIENCE_MS = 5000

/** Waits for a check-in that a link or a press on "Retry" asked for. */
export const CheckinFlowDeeplink = () => {
  const { t } = useTranslation()
  const { startCheckinFlow } = useCheckinFlow()
  const { params } = useRoute<ScreenRoute<'CheckinFlowDeeplink'>>()
  const { close } = useDialog(DialogType.CheckinFlowDeeplink)
  const isLong = useHasPassed(PATIENCE_MS)

  // Runs again when `startCheckinFlow`, `close` or `params` changes identity, and each run is
  // another start.
  useEffect(() => {
    // What "Retry" asks for once more. A link names no case: what it brings along is text.
    const choice = typeof params?.caseId === 'number' ? params : {}
    // Both handlers go to one `then`, so the second answers a rejected start and not an error
    // thrown by `close` in the first.
    startCheckinFlow({ ...choice, throwOnError: true }).then(close, () => {
      close()
      navigate(DialogType.CheckinFailedDialog, choice)
    })
  }, [startCheckinFlow, close, params])

  return (
    <ModalWindow
      transparent
      statusBarTranslucent
      onRequestClose={close}
      aria-label={t('features.checkin_flow.general_checkin.title')}
    >
      <Fade inMs={200} style={tw`flex-1 bg-black-3`}>
        <SafeAreaView style={tw`flex-1`}>
          <LoadingSpinner fullScreen />
          {isLong && (
            <Fade style={tw`absolute right-5 top-5`}>
              <Icon
                icon="CancelRounded"
                size={24}
                accessibilityLabel={t('global.close')}
                handlePress={close}
                testID="CloseButton"
              />
            </Fade>
          )}
        </SafeAreaView>
      </Fade>
    </ModalWindow>
  )
}
