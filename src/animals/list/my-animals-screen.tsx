/*
 * Loads the owner's pets and shows the list, or a retry if there is nothing to show.
 */
import { View } from 'react-native'
import { useGetAnimalListQuery, type Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { AnimalList } from './animal-list'

/**
 * One shared array, as a new one at each render would restart the list's visit effect.
 */
const NONE: Animal[] = []

/** The tab with the owner's pets, their own and those shared with them. */
export const MyAnimalsScreen = () => {
  const { data: animals, isFetching, error, refetch } = useGetAnimalListQuery()
  // Pets loaded earlier stay visible when a later reload fails.
  const hasFailed = !animals && !isFetching

  return (
    <View testID="MyAnimalsScreen" style={tw`flex-1 bg-main`}>
      {hasFailed ? (
        <LoadFailed testID="AnimalListRetry" failure={error} onRetry={refetch} />
      ) : (
        <AnimalList animals={animals ?? NONE} isLoading={!animals} />
      )}
    </View>
  )
}
