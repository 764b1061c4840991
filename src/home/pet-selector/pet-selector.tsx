import type { LayoutChangeEvent } from 'react-native'
import type { PetIllustrationVariant } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import { IconPetList } from './icon-pet-list'
import { NoPetsSyncState } from './no-pets-sync-state'
import { PetListPlaceholder } from './pet-list-placeholder'
import { PhotoPetList } from './photo-pet-list'
import { PillPetList } from './pill-pet-list'
import { usePetSelection, type PetChoice } from './use-pet-selection'

const lists = { icon: IconPetList, photo: PhotoPetList, pill: PillPetList }

interface Props extends PetChoice {
  variant: PetIllustrationVariant
  /** The services of the selected pet are being fetched. */
  isServicesLoading: boolean
  onLayout: (event: LayoutChangeEvent) => void
}

/** The owner's pets in a row: the chosen one is what the rest of the home screen is about. */
export const PetSelector = ({ variant, isServicesLoading, onLayout, ...choice }: Props) => {
  const { animals } = choice
  const { isUndecided, selectedId, isBusy, select } = usePetSelection(choice)
  const List = lists[variant]

  if (isUndecided) return <PetListPlaceholder variant={variant} />
  if (!featureConfigurations.addAnimalEnabled && animals.length === 0) return <NoPetsSyncState />
  return (
    <Fade onLayout={onLayout}>
      <List
        animals={animals}
        selectedId={selectedId}
        isBusy={isBusy}
        isServicesLoading={isServicesLoading}
        onPress={select}
      />
    </Fade>
  )
}
