import { colors, featureConfigurations } from '~/packages/theme'
import { Icon, Image } from '~/packages/ui-kit/atoms'
import { PetList, type PetListProps } from './pet-list'
import { RoundPet } from './round-pet'

/** The pets by their photos. */
export const PhotoPetList = (props: PetListProps) => {
  const isLoading = props.isBusy || props.isServicesLoading
  return (
    <PetList
      {...props}
      testID="photoPetList"
      variant="round"
      isLocked={isLoading}
      renderPet={({ id, name, photo }, { isSelected }) => {
        const testID = `PhotoPetListItem-${id}`
        return (
          <RoundPet
            id={id}
            testID={testID}
            name={name}
            nameColor={isSelected ? 'text-dark' : 'text-black-2'}
            isSelected={isSelected}
            isLoading={isLoading}
            hasOutline={!photo}
          >
            {photo ? (
              <Image
                testID={`${testID}-photo`}
                source={{ uri: photo }}
                size="m"
                containerStyle="h-[52px] w-[52px] rounded-full"
              />
            ) : (
              <Icon
                testID={`${testID}-fallbackIcon`}
                icon={featureConfigurations.animals.petIllustrationFallbackIcon}
                size={24}
                fill={colors.icon.default}
              />
            )}
          </RoundPet>
        )
      }}
    />
  )
}
