import { useNavigation, useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { useSelector } from 'react-redux'
import { formatHeight, formatWeight, useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { getMeasurementSystemByMarket, type Animal } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { COLUMN, useBottomSpacing } from '~/packages/ui-kit'
import { useIsWeightTrackingSupported } from '~/src/pet-health-tools'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'
import { EditListItemInfo } from './edit-list-item-info'

const { familyVetEnabled, furColorEnabled } = featureConfigurations.animals

const Facts = ({ animal }: { animal: Animal }) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { navigate } = useNavigation()
  const measurementSystem = useSelector(getMeasurementSystemByMarket)
  const isWeightTrackingSupported = useIsWeightTrackingSupported()

  const { name, animalType, race, breeds, gender, birthdate, weightInGrams, color, familyVet, height } = animal
  const step = { animalId: animal.id, editMode: true } as const
  const weight = formatWeight({
    weightInGrams: weightInGrams ?? 0,
    animalTypeKey: animalType.key,
    measurementSystem,
  })

  return (
    <>
      <EditListItemInfo
        testID="EditAnimalName"
        label={t('name')}
        value={name}
        onPress={() => navigate('AnimalNameScreen', { ...step, animalType, name })}
      />
      <EditListItemInfo
        testID="EditAnimalType"
        label={t('type')}
        value={animalType.name}
        onPress={() => navigate('AnimalTypesScreen', step)}
      />
      <EditListItemInfo
        testID="EditAnimalBreed"
        label={t('breed')}
        value={race}
        onPress={() => navigate('AnimalBreedScreen', { ...step, selectedBreeds: breeds, race: race || undefined })}
      />
      <EditListItemInfo
        testID="EditAnimalGender"
        label={t('gender')}
        value={gender.name}
        onPress={() => navigate('AnimalGenderScreen', step)}
      />
      <EditListItemInfo
        testID="EditAnimalDateOfBirth"
        label={t('date_of_birth')}
        value={birthdate}
        onPress={() => navigate('AnimalDateOfBirthScreen', { ...step, dob: birthdate || undefined })}
      />
      {!isWeightTrackingSupported && (
        <EditListItemInfo
          testID="EditAnimalWeight"
          label={t('weight')}
          value={weight}
          onPress={() => navigate('AnimalWeightScreen', step)}
        />
      )}
      {furColorEnabled && (
        <EditListItemInfo
          testID="EditAnimalFurColor"
          label={t('fur_color')}
          value={color}
          onPress={() => navigate('AnimalFurColorScreen', step)}
        />
      )}
      {familyVetEnabled && (
        <EditListItemInfo
          testID="EditAnimalFamilyVet"
          label={t('family_vet')}
          value={familyVet}
          onPress={() => navigate('AnimalFamilyVetScreen', step)}
        />
      )}
      {animalType.key === 'horse' && (
        <EditListItemInfo
          testID="EditAnimalHeight"
          label={t('height')}
          value={height && formatHeight({ height: Number(height), measurementSystem })}
          onPress={() => navigate('AnimalHeightScreen', step)}
        />
      )}
    </>
  )
}

/** The facts of one pet. Each is changed by the step that asked for it. */
export const EditAnimalScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'EditAnimalScreen'>>().params
  const { bottomSpacing } = useBottomSpacing()
  return (
    <View testID="editAnimalScreen" style={tw`flex-1 bg-light`}>
      <WhenAnimalLoaded animalId={animalId}>
        {animal => (
          <ScrollView contentContainerStyle={[tw`${COLUMN} px-5`, { paddingBottom: bottomSpacing }]}>
            <Facts animal={animal} />
          </ScrollView>
        )}
      </WhenAnimalLoaded>
    </View>
  )
}
