import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { getIsAnimalDisabled, type Animal } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { useColumnMargin } from '~/packages/ui-kit'
import { Touchable } from '~/packages/ui-kit/atoms'
import { PetAddButton } from './pet-add-button'
import { usePetInView } from './use-pet-in-view'

/** What all forms of the row are given. */
export interface PetListProps {
  animals: Animal[]
  selectedId?: number
  /** A pet that was just pressed still loads. */
  isBusy: boolean
  isServicesLoading: boolean
  onPress: (pet: Animal) => void
}

export interface PetState {
  isSelected: boolean
  isDisabled: boolean
}

interface Props extends PetListProps {
  testID: string
  variant: 'round' | 'pill'
  /** No pet can be pressed. */
  isLocked: boolean
  renderPet: (pet: Animal, state: PetState) => ReactNode
}

/** The row cuts off what lies outside it: the ring round a pet that has the focus needs its room there. */
const layouts = {
  round: { list: '-my-1', row: 'gap-4 px-4 py-1', pet: 'w-16 items-center' },
  // As high as a finger needs.
  pill: { list: '-my-2.5', row: 'px-5 py-2.5', pet: '-my-1.5 mr-2 py-1.5' },
}

/** The owner's pets in a row that keeps the selected one in view. */
export const PetList = ({ testID, variant, animals, selectedId, isLocked, onPress, renderPet }: Props) => {
  const { row, onPetLayout, onScroll } = usePetInView(selectedId)
  const columnMargin = useColumnMargin()
  const layout = layouts[variant]
  return (
    <ScrollView
      ref={row}
      testID={testID}
      accessibilityRole="list"
      horizontal
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      scrollEventThrottle={100}
      onScroll={onScroll}
      style={[tw`grow-0 ${layout.list}`, { marginHorizontal: -columnMargin }]}
      contentContainerStyle={[tw`${layout.row}`, { marginLeft: columnMargin }]}
    >
      {animals.map((pet, position) => {
        const isSelected = pet.id === selectedId
        const isDisabled = getIsAnimalDisabled(pet)
        return (
          <View key={pet.id} role="listitem" onLayout={onPetLayout(pet.id)}>
            <Touchable
              testID={`${testID}Item-${position}`}
              accessibilityRole="button"
              aria-selected={isSelected}
              disabled={isLocked || isDisabled}
              onPress={() => onPress(pet)}
              style={tw`${layout.pet}`}
            >
              {renderPet(pet, { isSelected, isDisabled })}
            </Touchable>
          </View>
        )
      })}
      {featureConfigurations.addAnimalEnabled && (
        <View role="listitem">
          <PetAddButton variant={variant} highlight={animals.length === 0} testID={testID} />
        </View>
      )}
    </ScrollView>
  )
}
