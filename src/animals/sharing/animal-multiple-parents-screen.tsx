import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BasicFramedList, StepIntro } from '~/packages/ui-kit'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { ChoiceScreen } from '../components/choice-screen'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'
import { useFinishAddAPet } from '../wizard/use-finish-add-a-pet'

const MultipleParentsQuestion = ({ animal: { id: animalId, name } }: { animal: Animal }) => {
  const { t } = useTranslation({ keyPrefix: 'features.shared_animals.animal_multiple_parents' })
  const navigation = useNavigation()
  const { finishAddingAPet, petSuccessfullyAddedDialog } = useFinishAddAPet()

  return (
    <ChoiceScreen testID="AnimalMultipleParentsScreen">
      <StepIntro
        title={t('title', { animalName: name })}
        text={t('subtitle', { petName: name })}
        titleTestID="AnimalMultipleParentsScreenTitle"
        textTestID="AnimalMultipleParentsScreenSubtitle"
      />
      <View style={tw`mt-6`}>
        <BasicFramedList>
          <ListItemAction
            testID="AnimalMultipleParentsScreenYesButton"
            primaryLabel={t('yes_answer')}
            onPress={() => navigation.navigate('AnimalInviteParentScreen', { animalId })}
          />
          <ListItemAction
            testID="AnimalMultipleParentsScreenNoButton"
            primaryLabel={t('no_answer')}
            onPress={() => finishAddingAPet(animalId)}
          />
        </BasicFramedList>
      </View>
      {petSuccessfullyAddedDialog}
    </ChoiceScreen>
  )
}

/** Near the end of adding a pet: does somebody else look after it too? */
export const AnimalMultipleParentsScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'AnimalMultipleParentsScreen'>>().params
  return (
    <WhenAnimalLoaded animalId={animalId} loaderTestID="insureAnimalLoader">
      {animal => <MultipleParentsQuestion animal={animal} />}
    </WhenAnimalLoaded>
  )
}
