import { useEffect, useState } from 'react'
import { Sentry } from '~/packages/monitoring'
import { useGetAnimalQuery } from '~/packages/service-access'
import { useGetAnimalWeightTrackerResultsHistoryQuery } from '../pet-health-tools-api'

const fresh = { refetchOnMountOrArgChange: true }

const failures = {
  pet: 'AnimalWeightTrackerScreen: Failed to fetch animal',
  history: 'AnimalWeightTrackerScreen: Failed to fetch weight tracking data',
} as const

const useReport = (missing: keyof typeof failures, error: unknown, animalId: number) =>
  useEffect(() => {
    if (error) Sentry.captureException(failures[missing], { extra: { animalId, error } })
  }, [missing, error, animalId])

/** The pet and its weighings. A weight can be logged without either of them. */
export const useWeightTrackerData = (animalId: number) => {
  const pet = useGetAnimalQuery(animalId, fresh)
  const history = useGetAnimalWeightTrackerResultsHistoryQuery({ animalId }, fresh)
  useReport('pet', pet.error, animalId)
  useReport('history', history.error, animalId)

  // Only the first time: a retry, which loads as well, leaves in place what the owner has typed meanwhile.
  const [isFirstTime, setIsFirstTime] = useState(true)
  const isLoading = isFirstTime && (pet.isLoading || history.isLoading)
  if (isFirstTime && !isLoading) setIsFirstTime(false)

  const missing = [pet, history].filter(({ currentData }) => !currentData)
  return {
    animal: pet.currentData,
    history: history.currentData,
    isLoading,
    isIncomplete: missing.length > 0,
    failure: missing.find(({ error }) => error)?.error,
    isReloading: missing.some(({ isFetching }) => isFetching),
    reload: () => missing.forEach(({ refetch }) => void refetch()),
  }
}
