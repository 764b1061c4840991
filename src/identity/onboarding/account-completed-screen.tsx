import { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { navigate, startFrom, useCompletePetFlow } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper, StepIntro } from '~/packages/ui-kit'
import { AddPetImage } from '~/packages/ui-kit/atoms/pictures'

/** The end of the onboarding: an owner without pets may add the first one. */
export const AccountCompletedScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })

  const { setStartScreen } = useCompletePetFlow()

  const addPet = () => {
    handleEventTracker('account_completed_add_pet_click')
    setStartScreen('OnboardingFlow')
    navigate('AnimalTypesScreen')
  }
  const skip = () => {
    handleEventTracker('account_completed_skip_pet_click')
    startFrom('TabNavigator')
  }

  return (
    <SafeAreaView testID="AccountCompletedScreen" style={tw`flex-1 bg-main`}>
      <BottomActionsWrapper
        buttonProps={{ testID: 'AddPetButton', text: t('account_completed_button'), onPress: addPet }}
        secondButtonProps={{
          testID: 'SkipButton',
          type: 'tertiary',
          text: t('account_completed_button_skip'),
          onPress: skip,
        }}
      >
        <ScrollView contentContainerStyle={tw`grow justify-center gap-8 px-6`}>
          <AddPetImage height={210} />
          <StepIntro title={t('account_completed_title')} text={t('account_completed_caption')} />
        </ScrollView>
      </BottomActionsWrapper>
    </SafeAreaView>
  )
}
