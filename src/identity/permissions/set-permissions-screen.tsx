import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { navigate, startFrom, type ScreenRoute } from '~/packages/navigation'
import { storage } from '~/packages/storage'
import { featureConfigurations, tw } from '~/packages/theme'
import { BottomActionsWrapper, StepIntro } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { noteAskedForPermissions } from './asked-for-permissions'
import { PermissionSteps } from './permission-steps'
import { HAS_SEEN_SET_PERMISSION_SCREEN } from './seen-permission-screens'
import { useConsultationPermissions } from './use-consultation-permissions'
import { useOnlyPushMessagePermissions } from './use-only-push-message-permissions'

const { completedPetProfileScreen, setPermissionsScreen } = featureConfigurations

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
  const isChat = params?.appointmentChannel === 'chat'
  const { title, steps, caption, button } = useTexts(isChat)
  const forChat = useOnlyPushMessagePermissions()
  const forCall = useConsultationPermissions()
  const [isAsking, setIsAsking] = useState(false)

  useEffect(() => storage.set(HAS_SEEN_SET_PERMISSION_SCREEN, true), [])

  const allow = async () => {
    handleEventTracker('app_permissions_set_click')
    setIsAsking(true)
    try {
      await (isChat ? forChat : forCall).askForPermissions()
    } finally {
      noteAskedForPermissions()
      setIsAsking(false)
      if (params?.isAnimalIncomplete && completedPetProfileScreen) navigate('CompletePetProfile')
      else startFrom('TabNavigator', { screen: 'Home' })
    }
  }

  return (
    <SafeAreaView testID="SetPermissionsScreen" style={tw`flex-1 bg-main`}>
      <BottomActionsWrapper
        buttonProps={{ testID: 'SetPermissionsButton', text: button, isLoading: isAsking, onPress: allow }}
      >
        <ScrollView contentContainerStyle={tw`grow justify-center gap-8 px-6`}>
          <StepIntro titleTestID="SetPermissionsTitle" title={title} />
          <PermissionSteps testID="SetPermissionsStep" steps={steps} />
          <Typography testID="SetPermissionsHeader" text={caption} extraStyle="text-body text-black-1" />
        </ScrollView>
      </BottomActionsWrapper>
    </SafeAreaView>
  )
}
