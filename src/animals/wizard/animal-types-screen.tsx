import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { navigate, type ScreenRoute } from '~/packages/navigation'
import { UserProvider, useUserContext } from '~/packages/providers'
import { useGetAnimalListQuery, useGetAnimalTypesQuery, type AnimalType } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'
import { ChoiceScreen } from '../components/choice-screen'
import { WhenOffered } from '../components/when-offered'
import { AnimalTypesList } from './animal-types-list'
import { useStep } from './use-step'

export const AnimalTypesScreen = () => (
  <UserProvider screenName="AnimalTypesScreen">
    <Species />
  </UserProvider>
)

const isPrimary = ({ key }: AnimalType) => key === 'dog' || key === 'cat'

/** This screen stays open below the others: whoever comes back to it is still adding the same pet. */
const useEarlierPets = () => {
  const { data: pets } = useGetAnimalListQuery()
  const [earlierPets, setEarlierPets] = useState<number[]>()
  if (pets && !earlierPets) setEarlierPets(pets.map(({ id }) => id))
  return earlierPets
}

const Species = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { params } = useRoute<ScreenRoute<'AnimalTypesScreen'>>()
  const { user } = useUserContext()
  const types = useGetAnimalTypesQuery({ countryId: user.countryId }, { refetchOnReconnect: true })
  const earlierPets = useEarlierPets()
  const { save, error } = useStep({ animalId: params?.animalId ?? 0, editMode: true })

  const select = (animalType: AnimalType) => {
    if (!params?.editMode) {
      handleEventTracker('animal_type_select')
      navigate('AnimalNameScreen', { animalType, earlierPets })
    } else if (params.animalId) void save({ params: { animalTypeId: animalType.id } })
  }

  return (
    <WhenOffered
      request={types}
      loaderTestID="AnimalTypesLoader"
      missing="[AnimalTypesScreen] No animal types provided!"
    >
      {list => (
        <ChoiceScreen testID="AnimalTypesScreen">
          <StepIntro title={t('what_type_of_pet_do_you_have')} />
          <View style={tw`mt-6 gap-4`}>
            <AnimalTypesList list={list.filter(isPrimary)} onSelected={select} />
            {featureConfigurations.animals.showSecondaryTypes && (
              <AnimalTypesList list={list.filter(type => !isPrimary(type))} onSelected={select} />
            )}
          </View>
          <AnimalApiErrorDialog error={error} />
        </ChoiceScreen>
      )}
    </WhenOffered>
  )
}
