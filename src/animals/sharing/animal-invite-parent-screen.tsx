import { useRoute } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper, StepIntro } from '~/packages/ui-kit'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'
import { useFinishAddAPet } from '../wizard/use-finish-add-a-pet'
import { InvitePetParentButton } from './invite-pet-parent-button'

const InviteParent = ({ animal }: { animal: Animal }) => {
  const { t } = useTranslation()
  const { t: tInvite } = useTranslation({ keyPrefix: 'features.shared_animals.animal_invite_parent' })
  const { finishAddingAPet, petSuccessfullyAddedDialog } = useFinishAddAPet()

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <BottomActionsWrapper
        buttonProps={{
          type: 'tertiary',
          text: t('global.done'),
          testID: 'AnimalInviteParentScreenDoneButton',
          onPress: () => finishAddingAPet(animal.id),
        }}
      >
        <ScrollView testID="AnimalInviteParentScreen" contentContainerStyle={tw`px-6 pt-2`}>
          <StepIntro
            title={tInvite('title')}
            text={tInvite('subtitle', { animalName: animal.name })}
            titleTestID="AnimalInviteParentScreenTitle"
            textTestID="AnimalInviteParentScreenSubtitle"
          />
          <InvitePetParentButton
            animal={animal}
            buttonText={tInvite('cta')}
            extraContainerStyle="mt-6"
            testID="AnimalInviteParentScreenInviteButton"
          />
        </ScrollView>
      </BottomActionsWrapper>
      {petSuccessfullyAddedDialog}
    </SafeAreaView>
  )
}

/** The invitation can be shared as often as the owner likes; "Done" leads on. */
export const AnimalInviteParentScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'AnimalInviteParentScreen'>>().params
  return (
    <WhenAnimalLoaded animalId={animalId} loaderTestID="AnimalInviteParentScreenLoader">
      {animal => <InviteParent animal={animal} />}
    </WhenAnimalLoaded>
  )
}
