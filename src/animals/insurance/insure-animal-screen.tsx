/*
 * Asks whether a pet is insured and sends the owner on. "Yes" leads to the choice of an insurer,
 * "No" first removes any insurance and reloads the pet, then goes to the screen that ends the
 * step. The question is shown once the pet is loaded, as it contains the pet's name. While "No" is
 * being worked on both answers are disabled, so the two paths can't run together.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { useCompletePetFlow, useIsHere, type ScreenRoute } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BasicFramedList, StepIntro, useOneAtATime } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { useRemoveInsuranceMutation } from '~/src/lookup'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { ChoiceScreen } from '../components/choice-screen'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'

interface Props {
  animal: Animal
  reload: () => Promise<unknown>
}

const InsuranceQuestion = ({ animal: { id: animalId, name }, reload }: Props) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { params } = useRoute<ScreenRoute<'InsureAnimalScreen'>>()
  // A function and not a value: it has to be asked after the waiting is over, when the owner may
  // be elsewhere.
  const isHere = useIsHere()
  const { startScreen } = useCompletePetFlow()
  // The error isn't read in the handler but shown by the dialog at the end of the screen.
  const [removeInsurance, { error }] = useRemoveInsuranceMutation()

  const goOn = () => navigation.navigate('AnimalCreatedScreen', { animalId })

  const answerYes = () => {
    handleEventTracker('insurance_select_yes')
    // Either sign is enough to count as new. A route with isNewAnimal false still passes true when
    // the flow began at "OnboardingFlow".
    navigation.navigate('SelectInsurance', {
      animalId,
      isNewAnimal: params.isNewAnimal || startScreen === 'OnboardingFlow',
      source: 'insure-animal',
    })
  }

  /** The pet may have been insured before. Whether or not that could be removed, the owner gets on. */
  const [answerNo, isAnswering] = useOneAtATime(async () => {
    handleEventTracker('insurance_select_no')
    // A refusal comes back as a result and doesn't throw, so the lines below run in that case too.
    await removeInsurance({ animalId })
    // Awaited before going on, so that the next screen doesn't start with the insurance that was
    // just removed.
    await reload()
    // Both requests take time. An owner who left the screen meanwhile must not be pulled to
    // another one.
    if (isHere()) goOn()
  })

  return (
    <ChoiceScreen testID="InsureAnimalScreen">
      <StepIntro
        title={t('features.animals.is_animal_insured', { animalName: name })}
        text={t('features.animals.insure_animal_information')}
      />
      <View style={tw`mt-6`}>
        <BasicFramedList>
          <ListItemAction
            testID="yesButton"
            primaryLabel={t('global.yes')}
            disabled={isAnswering}
            onPress={answerYes}
          />
          <ListItemAction
            testID="noButton"
            primaryLabel={t('global.no')}
            value={isAnswering && <LoadingSpinner size={24} />}
            disabled={isAnswering}
            onPress={answerNo}
          />
        </BasicFramedList>
      </View>
      <AnimalApiErrorDialog error={error} />
    </ChoiceScreen>
  )
}

/** The step of the wizard after the pet was created. */
export const InsureAnimalScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'InsureAnimalScreen'>>().params
  return (
    <WhenAnimalLoaded animalId={animalId} loaderTestID="insureAnimalLoader">
      {(animal, reload) => <InsuranceQuestion animal={animal} reload={reload} />}
    </WhenAnimalLoaded>
  )
}
