/*
 * Decides what stands in the place of a pet's cases: a placeholder of shimmering bars while
 * something still loads, otherwise the list itself.
 */
import { View } from 'react-native'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Shimmer } from '~/packages/ui-kit/atoms'
import type { ActiveAnimalCase } from '~/src/cases'
import { AnimalCasesList } from './animal-cases-list'

/**
 * The bars have a fixed number and height, as the real number of cases isn't known yet.
 */
const BARS = 6

export const AnimalCasesListPlaceholder = () => (
  <View testID="AnimalCasesListContainer" style={tw`px-5 pt-4`}>
    <View testID="AnimalCasesListPlaceholderView" style={tw`gap-4`}>
      {Array.from({ length: BARS }, (_, bar) => (
        <Shimmer
          key={bar}
          testID="AnimalCasesListPlaceholder"
          height={80}
          extraStyle="rounded-medium bg-black-3 opacity-30"
        />
      ))}
    </View>
  </View>
)

interface Props {
  /** The pet, its services or its cases still load. */
  skeletonLoading: boolean
  animal: Animal
  /**
   * May still be undefined once loading is over; it is then handed on to the list as it is.
   */
  activeCases?: ActiveAnimalCase[]
}

/**
 * Takes skeletonLoading out and passes the remaining props on, so a prop added to Props reaches
 * the list without a change here.
 */
export const AnimalActiveCases = ({ skeletonLoading, ...list }: Props) =>
  skeletonLoading ? <AnimalCasesListPlaceholder /> : <AnimalCasesList {...list} />
