/*
 * Shows which permissions a booked consultation needs, has the system ask for them and moves on.
 * The channel in the route's parameters picks both the texts and the set of permissions: a chat
 * needs notifications alone, anything else the camera and the microphone as well. Once the
 * questions are over, the screen notes that they were put and opens the pet profile or the home
 * tab.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { navigate, startFrom, type ScreenRoute } from '~/packages/navigation'
import { storage } from '~/packages/storage'
import { featureConfigurations, tw } from '~/packages/theme'
import { StepPage, useOneAtATime } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { noteAskedForPermissions } from './asked-for-permissions'
import { PermissionSteps } from './permission-steps'
import { HAS_SEEN_SET_PERMISSION_SCREEN } from './seen-permission-screens'
import { useConsultationPermissions } from './use-consultation-permissions'
import { useOnlyPushMessagePermissions } from './use-only-push-message-permissions'

/**
 * Read once, when the module is loaded, so replacing either value later has no effect here.
 */
const { completedPetProfileScreen, setPermissionsScreen } = featureConfigurations

/**
 * The steps for a call stand in the order in which the system then asks: camera, microphone,
 * notifications.
 */
const useTexts = (isChat: boolean) => {
  const { t } = useTranslation({ keyPrefix: 'features.booking' })
  return isChat
    ? {
        title: t('chat.set_permissions_title'),
        steps: [
          { icon: 'SpeechBubble', text: t('chat.notification_permission_1') },
          { icon: 'ClipBoard', text: t('chat.notification_permission_2') },
          { icon: 'LightBulbIcon', text: t('chat.notification_permission_3') },
        ],
        caption: t('chat.set_permissions_caption'),
        button: t('set_permissions_cta'),
      }
    : {
        title: t('set_permissions_title'),
        steps: [
          { icon: 'VideocamOnIcon', text: t('camera_permissions') },
          { icon: 'MicOnIcon', text: t('microphone_permissions') },
          { icon: setPermissionsScreen.notificationIcon, text: t('push_notifications') },
        ],
        caption: t('set_permissions_caption'),
        button: t('set_permissions_cta'),
      }
}

/** Prepares an owner who has booked for the system's questions. Whatever they answer, they go on. */
export const SetPermissionsScreen = () => {
  const { params } = useRoute<ScreenRoute<'SetPermissions'>>()
  // Missing parameters, or a channel other than `chat`, count as a call.
  const isChat = params?.appointmentChannel === 'chat'
  const { title, steps, caption, button } = useTexts(isChat)
  // Both hooks run on each render, as React wants the same hooks in the same order; the press
  // picks one of the results.
  const forChat = useOnlyPushMessagePermissions()
  const forCall = useConsultationPermissions()

  useEffect(() => storage.set(HAS_SEEN_SET_PERMISSION_SCREEN, true), [])

  const [allow, isAsking] = useOneAtATime(async () => {
    handleEventTracker('app_permissions_set_click')
    try {
      // The answer is dropped on purpose, since a refusal leads to the same place as a grant.
      await (isChat ? forChat : forCall).askForPermissions()
    } finally {
      // In `finally`, so that an owner is led on even when asking throws. The note comes before
      // the navigation, so the screen that opens next can already take it.
      noteAskedForPermissions()
      // An incomplete pet matters only where the profile screen is switched on; otherwise the
      // owner goes home.
      if (params?.isAnimalIncomplete && completedPetProfileScreen) navigate('CompletePetProfile')
      else startFrom('TabNavigator', { screen: 'Home' })
    }
  })

  return (
    <StepPage
      testID="SetPermissionsScreen"
      hasHeader={false}
      isCentred
      titleTestID="SetPermissionsTitle"
      title={title}
      buttonProps={{
        testID: 'SetPermissionsButton',
        text: button,
        isLoading: isAsking,
        onPress: () => void allow(),
      }}
    >
      <View style={tw`gap-6`}>
        <PermissionSteps testID="SetPermissionsStep" steps={steps} />
        <Typography testID="SetPermissionsHeader" text={caption} extraStyle="text-body text-black-1" />
      </View>
    </StepPage>
  )
}
