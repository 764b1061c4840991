import { View } from 'react-native'
import { getSpecies, getSpeciesIconProps, type AnimalType } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { ListItemAction } from '~/packages/ui-kit/molecules'

interface Props {
  list: AnimalType[]
  onSelected: (type: AnimalType) => void
}

const iconOf = ({ key }: AnimalType) =>
  (featureConfigurations.animals.showTypeIcons && getSpeciesIconProps(getSpecies(key))) || undefined

export const AnimalTypesList = ({ list, onSelected }: Props) => (
  <BasicFramedList>
    {list.map(type => (
      <View key={type.key} testID="AnimalTypeList">
        <ListItemAction
          primaryLabel={type.name}
          icon={iconOf(type)}
          leftIconStyle={tw`pl-0`}
          onPress={() => onSelected(type)}
        />
      </View>
    ))}
  </BasicFramedList>
)
