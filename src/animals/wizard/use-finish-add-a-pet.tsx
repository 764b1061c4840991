import { useTranslation } from '~/packages/localisation'
import { navigate, startFrom, useCompletePetFlow, usePause } from '~/packages/navigation'
import { Dialog, useDialog, useOneAtATime } from '~/packages/ui-kit'
import { useShouldShowHealthyPetFlow } from './use-should-show-healthy-pet-flow'

const WELL_DONE_MS = 2500

/** The end of the wizard. The screen draws the dialog that it is given, unless it skips it. */
export const useFinishAddAPet = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { startScreen } = useCompletePetFlow()
  const { shouldShowHealthyPetFlow } = useShouldShowHealthyPetFlow()
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const pause = usePause()

  const [finishAddingAPet] = useOneAtATime(async (animalId: number, skipDialog = false) => {
    if (!skipDialog) openDialog()
    await pause(skipDialog ? 0 : WELL_DONE_MS)
    closeDialog()
    if (shouldShowHealthyPetFlow && startScreen === 'OnboardingFlow' && animalId)
      navigate('HealthyPetQuestionsScreen', { animalId, resetToHomeOnBack: true })
    else startFrom('TabNavigator', { screen: 'Home', params: { initialSelectedPetId: animalId } })
  })

  return {
    finishAddingAPet,
    petSuccessfullyAddedDialog: (
      <Dialog
        testID="WellDoneDialog"
        textAlign="center"
        visible={dialogVisible}
        title={t('pet_profile_successfully_updated_title')}
        message={t('pet_profile_successfully_updated_message')}
      />
    ),
  }
}
