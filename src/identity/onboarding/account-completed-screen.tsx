import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { navigate, startFrom, useCompletePetFlow } from '~/packages/navigation'
import { StepPage } from '~/packages/ui-kit'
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
    <StepPage
      testID="AccountCompletedScreen"
      hasHeader={false}
      isCentred
      picture={<AddPetImage height={210} />}
      title={t('account_completed_title')}
      text={t('account_completed_caption')}
      buttonProps={{ testID: 'AddPetButton', text: t('account_completed_button'), onPress: addPet }}
      secondButtonProps={{
        testID: 'SkipButton',
        type: 'tertiary',
        text: t('account_completed_button_skip'),
        onPress: skip,
      }}
    />
  )
}
