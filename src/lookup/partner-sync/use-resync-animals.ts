import { useGetAnimalListQuery } from '~/packages/service-access'
import { useResyncAnimalsMutation } from '../lookup-api'
import type { LookupData } from '../lookup-records'

/** Has the insurer, whose edition this is, send the owner's pets again. */
export const useResyncAnimals = () => {
  useGetAnimalListQuery() // whoever shows the pets gets the new ones
  const [resync, { error, isError, isLoading, isSuccess, reset }] = useResyncAnimalsMutation()

  return {
    resyncAnimals: (partnerId: number, data: LookupData) => resync({ partnerId, data }).unwrap(),
    error,
    isError,
    isLoading,
    isSuccess,
    reset,
  }
}
