import { useEffect, useState } from 'react'
import { Sentry } from '~/packages/monitoring'
import { useGetAnimalQuery } from '~/packages/service-access'
import { useGetAnimalWeightTrackerResultsHistoryQuery } from '../pet-health-tools-api'

const fresh = { refetchOnMountOrArgChange: true }

const useReport = (message: string, error: unknown, animalId: number) =>
  useEffect(() => {
    if (error) Sentry.captureException(new Error(message), { extra: { animalId, error } })
  }, [message, error, animalId])

/** The pet and its weighings. A weight can be logged without either of them. */
export const useWeightTrackerData = (animalId: number) => {
  const pet = useGetAnimalQuery(animalId, fresh)
  const history = useGetAnimalWeightTrackerResultsHistoryQuery({ animalId }, fresh)
  useReport('AnimalWeightTrackerScreen: Failed to fetch animal', pet.error, animalId)
  useReport('AnimalWeightTrackerScreen: Failed to fetch weight tracking data', history.error, animalId)

  // Only the first time: a retry, which loads as well, leaves in place what the owner has typed meanwhile.
  const [isFirstTime, setIsFirstTime] = useState(true)
  const isLoading = isFirstTime && (pet.isLoading || history.isLoading)
  if (isFirstTime && !isLoading) setIsFirstTime(false)

  return {
    animal: pet.currentData,
    history: history.currentData,
    isLoading,
    hasHistoryFailed: !history.currentData && (history.isError || history.isFetching),
    isReloading: history.isFetching,
    reload: history.refetch,
  }
}
