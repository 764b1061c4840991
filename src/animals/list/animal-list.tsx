/*
 * Lists the owner's pets as cards, or shows a spinner or an empty state instead. On a visit it
 * marks the health notifications of the listed pets as seen, while the number of due checks still
 * goes to the cards. Tapping a card opens the overview of that pet. The button for adding or
 * syncing pets stands under the list, and in the empty state takes the place of the cards.
 */
import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { View } from 'react-native'
import { useVisitEffect } from '~/packages/navigation'
import { getSpecies, type Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { COLUMN, FramedList, useBottomSpacing } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { EmptyState } from '~/packages/ui-kit/molecules'
import { usePendingHealthAssessments } from '~/src/pet-health-tools'
import { AddOrResyncAnimalsButton } from './add-or-resync-animals-button'
import { AnimalListItem } from './animal-list-item'
import { formatAge } from './format-age'

interface Props {
  animals: Animal[]
  isLoading: boolean
  /**
   * When left out, undefined reaches formatAge, whose default then takes the present time. A fixed
   * date makes the ages predictable.
   */
  currentDate?: Date
}

export const AnimalList = ({ animals, isLoading, currentDate }: Props) => {
  const navigation = useNavigation()
  const { bottomSpacing } = useBottomSpacing()
  const { markNotificationAsSeen, getPendingAssessmentStatus } = usePendingHealthAssessments()

  // The callback keeps its identity until the pets or the marking function change. An inline
  // function would be new at every render and start the effect again. With no pets yet, it passes
  // an empty list.
  useVisitEffect(
    useCallback(() => markNotificationAsSeen(animals.map(({ id }) => id)), [animals, markNotificationAsSeen]),
  )

  // Returns come after all hooks, whose order must not depend on whether the pets are there.
  if (isLoading) return <LoadingSpinner fullScreen />
  // Checked after the loading state, because the list is empty then as well and would wrongly
  // claim that there are no pets.
  if (animals.length === 0)
    return (
      <EmptyState title="features.animals.empty_title" message="features.animals.empty_message" heading={false}>
        <View style={tw`mt-6`}>
          <AddOrResyncAnimalsButton />
        </View>
      </EmptyState>
    )
  return (
    <FramedList
      testID="AnimalListFlatList"
      data={animals}
      renderItem={({ item: { id, name, animalType, birthdate, race, photo, isIncomplete } }) => (
        <AnimalListItem
          testID={`AnimalListItem-${id}`}
          name={name}
          age={formatAge(currentDate, birthdate)}
          race={race}
          species={getSpecies(animalType.key)}
          photo={photo}
          pendingAssessments={getPendingAssessmentStatus(id)}
          incompleteAnimal={isIncomplete}
          onPress={() => navigation.navigate('AnimalOverviewScreen', { animalId: id, name })}
        />
      )}
      withBackground={false}
      withBorder={false}
      withDivider={false}
      flatListProps={{
        bounces: false,
        contentContainerStyle: [tw`${COLUMN} gap-3 px-5`, { paddingBottom: bottomSpacing }],
      }}
      ListFooterComponent={<AddOrResyncAnimalsButton />}
    />
  )
}
