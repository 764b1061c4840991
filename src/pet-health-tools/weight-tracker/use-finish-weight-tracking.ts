import { useRef } from 'react'
import { useRoute } from '@react-navigation/native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import type { useAnimalWeightInput } from '~/packages/measurements'
import { Sentry } from '~/packages/monitoring'
import {
  removeRoute,
  useGlobalDialog,
  useIsHere,
  useIsOpen,
  useStepAfterWeight,
  type ScreenRoute,
} from '~/packages/navigation'
import { isRefused, type Animal } from '~/packages/service-access'
import { colors } from '~/packages/theme'
import { useOneAtATime } from '~/packages/ui-kit'
import { useUpdateAnimalTrackedWeightMutation } from '../pet-health-tools-api'
import type { RawDataPoint } from '../read-weight-history'

interface Props extends Pick<
  ReturnType<typeof useAnimalWeightInput>,
  'enteredWeightInGrams' | 'storeMeasurementUnit' | 'clearWeightInput' | 'refuseWeight'
> {
  animal: Pick<Animal, 'id' | 'animalType'>
  setNewTrackedPoint: (point: RawDataPoint) => void
  setIsEditing: (isEditing: boolean) => void
}

/** Logs the weight that the owner has entered, and leads on. */
export const useFinishWeightTracking = ({
  animal,
  enteredWeightInGrams,
  storeMeasurementUnit,
  clearWeightInput,
  refuseWeight,
  setNewTrackedPoint,
  setIsEditing,
}: Props) => {
  const { key, params } = useRoute<ScreenRoute<'AnimalWeightTrackerScreen'>>()
  const { animalId, editMode = false, goBackOnSave = false, isOnboarding = false } = params
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker.success_dialog' })
  const { showAlert, showRequestFailure } = useGlobalDialog()
  const { goOn: redirectToNextStep, petSuccessfullyAddedDialog } = useStepAfterWeight(animal)
  const [updateTrackedWeight] = useUpdateAnimalTrackedWeightMutation()
  const isOpen = useIsOpen()
  const isHere = useIsHere()
  /** Weights of which nobody knows whether they arrived, and since when. */
  const unanswered = useRef(new Map<number, string>())
  const lastLogged = useRef<number>(undefined)

  const send = async ({ value: newWeight, date }: RawDataPoint) => {
    const unansweredSince = unanswered.current.get(newWeight)
    const { error } = await updateTrackedWeight({ animalId, newWeight, unansweredSince })
    if (!error) {
      unanswered.current.delete(newWeight)
      lastLogged.current = newWeight
    } else if (!isRefused(error)) unanswered.current.set(newWeight, unansweredSince ?? date)
    if (error)
      Sentry.captureException('useFinishWeightTracking: Failed to update tracked weight', {
        extra: { error, animalId, enteredWeightInGrams: newWeight },
      })
    return error
  }

  const [onContinue, isSaving] = useOneAtATime(async () => {
    if (!enteredWeightInGrams) return refuseWeight()
    // Who went back and comes on again has weighed the pet once.
    if (isOnboarding && lastLogged.current === enteredWeightInGrams) return redirectToNextStep()
    handleEventTracker('health_tool_weight_updated')
    storeMeasurementUnit()

    const weighing = { date: new Date().toISOString().slice(0, 10), value: enteredWeightInGrams }
    const error = await send(weighing)
    // An owner who has gone back or on meanwhile stays there.
    if (isOnboarding && isHere()) redirectToNextStep()
    if (error) return showRequestFailure(error)
    if (isOnboarding || !isOpen()) return
    if (goBackOnSave) return removeRoute(key)

    clearWeightInput()
    setNewTrackedPoint(weighing)
    setIsEditing(false)
    if (editMode)
      showAlert({
        title: t('title'),
        topIcon: {
          icon: { icon: 'CheckMarkIcon', size: 40, fill: colors.black[1] },
          containerStyle: 'h-20 w-20 items-center justify-center rounded-50 bg-attention',
        },
      })
  })

  return { onContinue, isSaving, redirectToNextStep, petSuccessfullyAddedDialog }
}
