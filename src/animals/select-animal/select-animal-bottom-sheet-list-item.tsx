import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { SELECT_ANIMAL_BOTTOM_SHEET_ITEM_HEIGHT } from '~/packages/providers'
import type { Animal } from '~/packages/service-access'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Fade, Icon, Image, Touchable } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { formatAge } from '../list/format-age'
import { getIconPropsByAnimal } from './get-icon-props-by-animal'
import { isAnimalDisabled } from './is-animal-disabled'
import type { DetailsType } from './sheet-params'

const { petSelectorVariant, petIllustrationFallbackIcon } = featureConfigurations.animals

const Picture = ({ animal }: { animal: Animal }) => {
  if (petSelectorVariant === 'icon') return <Icon {...getIconPropsByAnimal(animal)} />
  if (animal.photo)
    return (
      <Image
        testID={`SelectAnimalBottomSheetPhoto-${animal.id}`}
        source={{ uri: animal.photo }}
        size="s"
        containerStyle="h-9 w-9 rounded-full"
      />
    )
  return <Icon icon={petIllustrationFallbackIcon} size={24} fill={colors.icon.default} />
}

interface Props {
  animal: Animal
  isSelected: boolean
  onPress: (animal: Animal) => void
  detailsType: DetailsType
}

export const SelectAnimalBottomSheetListItem = ({ animal, isSelected, onPress, detailsType }: Props) => {
  const { t } = useTranslation()
  const disabled = isAnimalDisabled(animal)
  const details =
    detailsType === 'insurance'
      ? (animal.insuranceCompany?.name ?? t('global.no_insurance'))
      : (disabled?.disabledMessage ?? `${formatAge(undefined, animal.birthdate)} ${animal.race ?? ''}`)

  return (
    <Fade delayMs={100}>
      <Touchable
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={!!disabled}
        onPress={() => onPress(animal)}
        style={tw`h-[${SELECT_ANIMAL_BOTTOM_SHEET_ITEM_HEIGHT}px] flex-row items-center gap-4`}
      >
        {petSelectorVariant !== 'pill' && (
          <View style={tw`w-10 items-center`}>
            <Picture animal={animal} />
          </View>
        )}
        <View style={tw`flex-1`}>
          <ListItemAction
            infoMode
            primaryLabel={animal.name}
            secondaryLabel={details}
            numberOfLinesOverride={{ primaryLabel: 1, secondaryLabel: 1 }}
            disabled={!!disabled}
            value={
              isSelected && (
                <Icon
                  testID="SelectAnimalBottomSheetCheckMarkIcon"
                  icon="CheckMarkIcon"
                  size={24}
                  fill={colors.icon.default}
                />
              )
            }
          />
        </View>
      </Touchable>
    </Fade>
  )
}
