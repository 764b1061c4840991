import { useCallback, type ReactNode } from 'react'
import { useVisitEffect } from '~/packages/navigation'
import { useGetAnimalQuery, type Animal } from '~/packages/service-access'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { FullScreenSpinner } from './full-screen-spinner'

interface Props {
  animalId: number
  loaderTestID?: string
  children: (animal: Animal, reload: () => Promise<unknown>) => ReactNode
}

/** A page about one pet, which is loaded at each visit. When that fails, what was there stays. */
export const WhenAnimalLoaded = ({ animalId, loaderTestID = 'AnimalLoader', children }: Props) => {
  const { currentData: animal, isFetching, error, refetch } = useGetAnimalQuery(animalId)
  // Not all that changes a pet tells its cache.
  useVisitEffect(useCallback(() => void refetch(), [refetch]))

  if (animal) return children(animal, refetch)
  if (isFetching) return <FullScreenSpinner testID={loaderTestID} />
  return <LoadFailed testID="AnimalRetry" failure={error} onRetry={refetch} />
}
