import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { useHeaderBackButtonOnAndroid, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext, UserProvider, useUserContext } from '~/packages/providers'
import { usePetSelectorController } from '~/packages/service-access'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { useGetServicesQuery } from '~/src/services'
import { ChoiceScreen } from '../components/choice-screen'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { SelectableQuestions } from '../components/selectable-questions'
import { useOpenServiceDetails } from './use-open-service-details'

const HealthyPetQuestionsInner = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals.healthy_pet_question_screen' })
  const navigation = useNavigation()
  const { resetToHomeOnBack } = useRoute<ScreenRoute<'HealthyPetQuestionsScreen'>>().params
  const { animal } = useAnimalContext()
  const { countryId } = useUserContext().user
  const { reselectAnimal } = usePetSelectorController()
  const services = useGetServicesQuery({ countryId, animalTypeId: animal.animalType.id })
  const openServiceDetails = useOpenServiceDetails(animal)
  useHeaderBackButtonOnAndroid(resetToHomeOnBack)

  // Home shows the new pet when the owner gets there. News of the pet while the question is open change nothing.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(() => reselectAnimal(animal), [])

  if (!services.data)
    return services.isError && !services.isFetching ? (
      <LoadFailed testID="HealthyPetQuestionsRetry" failure={services.error} onRetry={services.refetch} />
    ) : (
      <FullScreenSpinner testID="HealthyPetQuestionsLoading" />
    )

  const serviceOf = (key: string) => services.data?.find(service => service.key === key)
  const consultation = serviceOf('veterinary')
  const tickPrescription = serviceOf('prescription_drugs')

  const answers = [
    {
      value: 'yes_veterinary_service',
      label: t('options.speak_to_vet'),
      goOn: () => consultation && openServiceDetails(consultation),
    },
    ...(tickPrescription
      ? [
          {
            value: 'tick_service',
            label: t('options.tick_prescription'),
            goOn: () => openServiceDetails(tickPrescription),
          },
        ]
      : []),
    {
      value: 'no_exploring',
      label: t('options.browsing'),
      goOn: () => navigation.navigate('HealthyPetRecommendationsScreen', { animal }),
    },
  ]

  return (
    <ChoiceScreen testID="HealthyPetQuestionsScreen">
      <SelectableQuestions
        testID="HealthyPetQuestionsScreenSelectableQuestions"
        question={t('title')}
        description={t('subtitle', { petName: animal.name })}
        options={answers}
        onOptionSelect={({ value }) => {
          answers.find(answer => answer.value === value)?.goOn()
          handleEventTracker('healthy_pet_question_answered', { answer: value })
        }}
      />
    </ChoiceScreen>
  )
}

/** Asks the owner of a new pet whether it needs a vet. */
export const HealthyPetQuestionsScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'HealthyPetQuestionsScreen'>>().params
  return (
    <UserProvider screenName="HealthyPetQuestionsScreen">
      <AnimalProvider screenName="HealthyPetQuestionsScreen" animalId={animalId}>
        <HealthyPetQuestionsInner />
      </AnimalProvider>
    </UserProvider>
  )
}
