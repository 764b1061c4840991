import { Pill } from '~/packages/ui-kit/atoms'
import { PetList, type PetListProps } from './pet-list'

/** The pets by their names alone. */
export const PillPetList = (props: PetListProps) => (
  <PetList
    {...props}
    testID="pillPetList"
    variant="pill"
    isLocked={props.isServicesLoading}
    renderPet={({ name }, { isSelected, isDisabled }) => (
      <Pill
        testID="AnimalPill"
        text={name}
        variant={isDisabled ? 'disabled' : isSelected ? 'active' : 'default'}
        containerStyle={isSelected && !isDisabled ? '' : 'bg-main'}
        textStyle={isDisabled ? 'font-regular' : isSelected ? 'font-medium' : 'font-medium text-black-1'}
      />
    )}
  />
)
