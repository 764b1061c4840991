import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Icon, Pill, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { PetName } from './round-pet'

const plainColor = featureConfigurations.homeScreen.addPetIconColor === 'black-2' ? colors.icon.default : colors.dark

interface Props {
  variant: 'round' | 'pill'
  /** There is nothing else to press in the row. */
  highlight: boolean
  /** Of the row that it ends. */
  testID: string
}

/** Leads to the first question about a new pet. */
export const PetAddButton = ({ variant, highlight, testID }: Props) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const label = t('features.animals.add_pet')
  const addPet = () => navigation.navigate('AnimalTypesScreen')
  const button = {
    testID: `petAddButton-${variant}-${testID}`,
    accessibilityRole: 'button',
    accessibilityLabel: label,
    onPress: addPet,
  } as const

  if (variant === 'pill')
    return (
      <Touchable {...button} style={tw`-my-1.5 py-1.5`}>
        <Pill
          text=""
          containerStyle={`bg-main ${highlight ? 'border-accent' : 'border-black-3'}`}
          rightIcon={{ icon: 'PlusIcon', size: 20, fill: highlight ? colors.accent : colors.icon.default }}
        />
      </Touchable>
    )
  return (
    <Touchable {...button} style={tw`${highlight ? 'items-start' : 'w-16 items-center'}`}>
      <View style={tw`h-16 w-16 items-center justify-center`}>
        <View
          style={tw`h-14 w-14 items-center justify-center rounded-full border bg-white-1 ${highlight ? 'border-accent' : 'border-black-3'}`}
        >
          <Icon testID="addPetIcon" icon="PlusIcon" size={24} fill={highlight ? colors.accent : plainColor} />
        </View>
      </View>
      {highlight ? (
        // With no pet beside it, it begins where all else on the screen does.
        <Typography type="tertiary" text={label} extraStyle="ml-1 mt-1 text-[13px] text-accent" />
      ) : (
        <PetName text={label} color="text-black-2" lines={2} />
      )}
    </Touchable>
  )
}
