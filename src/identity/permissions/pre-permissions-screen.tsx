/*
 * Explains push messages to the owner, who can then allow them or skip. Both ways end in `goOn`,
 * which leads to the next onboarding step or to the tabs, but allowing gets there only once the
 * permission is granted. Meanwhile the pets are loaded for the navigation hook, and both buttons
 * stay disabled until that load ends or its time is up.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { startFrom, type ScreenRoute } from '~/packages/navigation'
import { useGetAnimalListQuery } from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { StepPage, useHasPassed, useOneAtATime } from '~/packages/ui-kit'
import { PermissionSteps } from './permission-steps'
import { HAS_SEEN_PRE_PERMISSION_SCREEN } from './seen-permission-screens'
import { usePermissions } from './use-permissions'
import { usePrePermissionsNavigation } from './use-pre-permissions-navigation'

/** Nobody is held up longer by a list of pets that doesn't come. */
const PETS_MS = 5000

/** The owner's pets decide about the next step, so the way on waits for them. */
const useAwaitedPets = () => {
  // `currentData` is undefined until a list has come, so after a timeout the next step is chosen
  // without knowing the pets.
  const { currentData: animals, isLoading } = useGetAnimalListQuery(undefined, { refetchOnReconnect: true })
  const isTimeUp = useHasPassed(PETS_MS)
  // A list that comes after 2 seconds frees the buttons then; one that never comes frees them
  // after 5.
  return { animals, isWaiting: isLoading && !isTimeUp }
}

/** Says what push messages are good for before the system asks, as it asks only once. */
export const PrePermissionsScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'utilities.permissions' })
  const { t: tGlobal } = useTranslation({ keyPrefix: 'global' })
  const { params } = useRoute<ScreenRoute<'PrePermissionsScreen'>>()
  const { animals, isWaiting } = useAwaitedPets()
  const { navigateToNextScreen } = usePrePermissionsNavigation({ animals })
  const { requestPermission } = usePermissions()

  // Stored when the screen is shown, not when a button is pressed, so an owner who leaves without
  // answering has seen it too.
  useEffect(() => storage.set(HAS_SEEN_PRE_PERMISSION_SCREEN, true), [])

  // Only `onboarding: true` leads on through the onboarding; a missing parameter means the tabs.
  const goOn = () => (params?.onboarding ? navigateToNextScreen() : startFrom('TabNavigator'))

  const [allow, isAsking] = useOneAtATime(async () => {
    handleEventTracker('app_permissions_accept_click')
    // These texts are for the alert that offers the settings, not for the system's own question.
    const isAllowed = await requestPermission('push_messages', {
      title: t('enable_access_push_notification_title'),
      message: t('enable_access_push_notification_message'),
    })
    // After a refusal the owner stays here and can try again or skip.
    if (isAllowed) goOn()
  })

  const skip = () => {
    handleEventTracker('app_permissions_skip_click')
    goOn()
  }

  return (
    <StepPage
      testID="SetPermissionsScreen"
      isCentred
      titleTestID="PrePermissionsTitle"
      title={t('enable_access_push_notification_title')}
      textTestID="PrePermissionsSubtitle"
      text={t('pre_permission_screen.subtitle')}
      buttonProps={{
        testID: 'PrePermissionsAllowButton',
        text: t('enable_access_push_notification_title'),
        disabled: isWaiting,
        isLoading: isAsking,
        onPress: () => void allow(),
      }}
      secondButtonProps={{
        testID: 'PrePermissionsSkipButton',
        type: 'tertiary',
        text: tGlobal('skip_for_now'),
        disabled: isWaiting || isAsking,
        onPress: skip,
      }}
    >
      <PermissionSteps
        testID="PrePermissionsStep"
        steps={[
          { icon: 'CallOutlineIcon', text: t('pre_permission_screen.step_1') },
          { icon: 'AppointmentIcon', text: t('pre_permission_screen.step_2') },
          { icon: 'LightBulbIcon', text: t('pre_permission_screen.step_3') },
        ]}
      />
    </StepPage>
  )
}
