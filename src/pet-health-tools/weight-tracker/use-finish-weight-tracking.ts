import { useRef } from 'react'
import { useRoute } from '@react-navigation/native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import type { useAnimalWeightInput } from '~/packages/measurements'
import { Sentry } from '~/packages/monitoring'
import { removeRoute, useGlobalDialog, useIsOpen, useStepAfterWeight, type ScreenRoute } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { colors } from '~/packages/theme'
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
  const [updateTrackedWeight, { isLoading: isSaving }] = useUpdateAnimalTrackedWeightMutation()
  const isOpen = useIsOpen()
  const isSending = useRef(false)

  const send = async (newWeight: number) => {
    const { error } = await updateTrackedWeight({ animalId, newWeight })
    if (error)
      Sentry.captureException(new Error('useFinishWeightTracking: Failed to update tracked weight'), {
        extra: { error, animalId, enteredWeightInGrams: newWeight },
      })
    return error
  }

  const onContinue = async () => {
    if (isSending.current) return
    if (!enteredWeightInGrams) return refuseWeight()
    handleEventTracker('health_tool_weight_updated')
    storeMeasurementUnit()

    isSending.current = true
    const error = await send(enteredWeightInGrams)
    isSending.current = false
    // An owner who went back meanwhile stays there.
    if (!isOpen()) return
    if (isOnboarding) redirectToNextStep()
    if (error) return showRequestFailure(error)
    if (isOnboarding) return
    if (goBackOnSave) return removeRoute(key)

    clearWeightInput()
    setNewTrackedPoint({ date: new Date().toISOString().slice(0, 10), value: enteredWeightInGrams })
    setIsEditing(false)
    if (editMode)
      showAlert({
        title: t('title'),
        topIcon: {
          icon: { icon: 'CheckMarkIcon', size: 40, fill: colors.black[1] },
          containerStyle: 'h-20 w-20 items-center justify-center rounded-50 bg-attention',
        },
      })
  }

  return { onContinue, isSaving, redirectToNextStep, petSuccessfullyAddedDialog }
}
