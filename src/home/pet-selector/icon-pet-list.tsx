import { Icon } from '~/packages/ui-kit/atoms'
import { getIconPropsByAnimal } from '~/src/animals'
import { PetList, type PetListProps } from './pet-list'
import { RoundPet } from './round-pet'

/** The pets as drawings of their species. */
export const IconPetList = (props: PetListProps) => {
  const isLoading = props.isBusy || props.isServicesLoading
  return (
    <PetList
      {...props}
      testID="iconPetList"
      variant="round"
      isLocked={isLoading}
      renderPet={(pet, { isSelected }) => {
        const icon = getIconPropsByAnimal(pet)
        const testID = `iconPetListItem-${pet.id}`
        return (
          <RoundPet
            id={pet.id}
            testID={testID}
            name={pet.name}
            nameColor={isSelected ? 'text-black-1' : 'text-black-2'}
            isSelected={isSelected}
            isLoading={isLoading}
            hasOutline
          >
            <Icon testID={`${testID}-${icon.icon}`} {...icon} />
          </RoundPet>
        )
      }}
    />
  )
}
