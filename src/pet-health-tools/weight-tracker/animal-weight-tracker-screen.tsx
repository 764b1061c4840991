/*
 * Loads the weight history of the pet named in the route, then shows chart, title, weight field
 * and footer in one scrolling column. The outer components pick the pet and wait for its data;
 * WeightTracker holds the state, which is the point logged last and whether the owner is editing.
 * Title and Input get that state as one bundle, so they switch between reading and entering
 * together. Both footers share one save function, and the onboarding flag decides which of them
 * has the buttons.
 */
import { useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { useAnimalWeightInput } from '~/packages/measurements'
import { useCheckDeeplinkAuth, type ScreenRoute } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Column, KeyboardAvoiding } from '~/packages/ui-kit'
import { Fade, LoadingSpinner, SavingContext } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import type { RawDataPoint } from '../read-weight-history'
import { Chart } from '../weight-chart/chart'
import { Footer } from './footer'
import { FooterOnboarding } from './footer-onboarding'
import { Input } from './input'
import { Title } from './title'
import { useFinishWeightTracking } from './use-finish-weight-tracking'
import { useWeightTrackerData } from './use-weight-tracker-data'
import { useWeightTrackerScreenHeader } from './use-weight-tracker-screen-header'

/** The weights of a pet: logged here, shown over time, and asked for when the pet is added. */
export const AnimalWeightTrackerScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'AnimalWeightTrackerScreen'>>().params
  useCheckDeeplinkAuth()
  // A link may lead from one pet's weights to another's.
  return <LoadedWeightTracker key={animalId} animalId={animalId} />
}

/**
 * Keeps WeightTracker unmounted until loading is over. Its editing state takes its first value
 * from the history, so an earlier mount would open the field even for a pet that has weights.
 */
const LoadedWeightTracker = ({ animalId }: { animalId: number }) => {
  const data = useWeightTrackerData(animalId)
  if (data.isLoading)
    return (
      <Fade testID="AnimalWeightTrackerScreenLoader" style={tw`flex-1 bg-main`}>
        <LoadingSpinner fullScreen />
      </Fade>
    )
  return <WeightTracker {...data} />
}

/** A pet of which nothing is known is weighed in the units of most, without tips for dogs or cats. */
const unknownPet = (id: number): Pick<Animal, 'id' | 'name' | 'animalType' | 'weightInGrams'> => ({
  id,
  name: '',
  animalType: { id: 0, key: 'rabbit', name: '' },
  weightInGrams: null,
})

const WeightTracker = ({
  animal: knownAnimal,
  history,
  isIncomplete,
  failure,
  isReloading,
  reload,
}: ReturnType<typeof useWeightTrackerData>) => {
  const { params } = useRoute<ScreenRoute<'AnimalWeightTrackerScreen'>>()
  const { animalId, isOnboarding = false } = params
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker' })
  // The id from the route stays valid without a loaded pet, so a weight can still be entered for
  // it. The name is then empty, which Title and the question below allow for.
  const animal = knownAnimal ?? unknownPet(animalId)
  const { weightTrackingData = [], expiryInterval = null } = history ?? {}
  const column = useRef<ScrollView>(null)

  // Set only through the setter handed to useFinishWeightTracking. It goes before the loaded list,
  // so the screen can show a new weight without waiting for a reload.
  const [newTrackedPoint, setNewTrackedPoint] = useState<RawDataPoint>()
  // The last entry counts as the latest, so the history has to be sorted from old to new.
  const lastWeightTracked = newTrackedPoint ?? weightTrackingData.at(-1)
  const hasWeightTrackingData = lastWeightTracked !== undefined
  // Read once, on mount: a pet without weights starts with the field open. Later changes come from
  // the setter alone, so a reload doesn't close a field in use.
  const [isEditing, setIsEditing] = useState(!hasWeightTrackingData)
  // Spread into both Title and Input. A flag passed to just one of them could leave the cancel
  // icon above a weight that isn't being edited.
  const weighing = { hasWeightTrackingData, lastWeightTracked, isEditing, setIsEditing }
  useWeightTrackerScreenHeader({ hasWeightTrackingData, animalName: knownAnimal?.name, isOnboarding })

  // What isn't taken out here stays in form, which feeds the finish hook and Input, and gives the
  // chart its units. Chart, field and last weight therefore change units together.
  const { handleSubmit, isFormValid, ...form } = useAnimalWeightInput({
    animal,
    useEmptyInitialWeight: true,
  })
  const { onContinue, isSaving, redirectToNextStep, petSuccessfullyAddedDialog } = useFinishWeightTracking({
    ...form,
    animal,
    setNewTrackedPoint,
    setIsEditing,
  })
  // handleSubmit returns the function that submits, hence the second pair of brackets. The result
  // is dropped, as the buttons expect none.
  const save = () => void handleSubmit(onContinue)()
  // Where the keyboard leaves too little room, the chart gives way and the button stays in sight.
  const showEntry = () => isEditing && column.current?.scrollToEnd({ animated: false })
  // Depends on the loaded pet and not on the fallback, whose empty name would leave a gap in the
  // question.
  const title = knownAnimal ? t('title.weight_question', { petName: knownAnimal.name }) : t('log_weight')

  // An incomplete history puts a retry in place of the chart, so that part of the weights isn't
  // taken for all. Onboarding skips that notice and hides the chart. The entry below stays usable
  // in either case.
  return (
    <SafeAreaView testID="AnimalWeightTrackerScreen" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <KeyboardAvoiding style={tw`flex-1`}>
        <ScrollView
          ref={column}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={tw`grow`}
          onLayout={showEntry}
          onContentSizeChange={showEntry}
        >
          {isIncomplete && !isOnboarding ? (
            <View style={tw`border-b border-black-5 bg-light pt-10`}>
              <LoadFailed
                isSecondary
                testID="WeightHistoryRetry"
                failure={failure}
                isRetrying={isReloading}
                onRetry={reload}
              />
            </View>
          ) : (
            <Chart
              hide={isOnboarding || !hasWeightTrackingData}
              weightTrackingData={weightTrackingData}
              animalTypeKey={animal.animalType.key}
              measurementSystem={form.measurementSystem}
              weightUnit={form.weightUnit}
              newTrackedPoint={newTrackedPoint}
            />
          )}
          <Column style={hasWeightTrackingData && !isEditing && tw`grow justify-center py-6`}>
            <Title {...weighing} title={title} animalName={animal.name} isOnboarding={isOnboarding} />
            <View style={tw`min-h-15 justify-center`}>
              <SavingContext value={isSaving}>
                <Input {...weighing} {...form} animalTypeKey={animal.animalType.key} title={title} />
              </SavingContext>
            </View>
          </Column>
          <Footer
            animal={animal}
            hasWeightTrackingData={hasWeightTrackingData}
            isEditing={isEditing}
            showOnlyTips={isOnboarding}
            expiryInterval={expiryInterval}
            isSaving={isSaving}
            onSave={save}
          />
        </ScrollView>
        {isOnboarding && (
          <FooterOnboarding
            isFormValid={isFormValid}
            isSaving={isSaving}
            onSave={save}
            onSkip={() => redirectToNextStep(true)}
          />
        )}
      </KeyboardAvoiding>
      {petSuccessfullyAddedDialog}
    </SafeAreaView>
  )
}
