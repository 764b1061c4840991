import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { PetHead } from '~/packages/providers'
import type { Animal } from '~/packages/service-access'
import { StepPage } from '~/packages/ui-kit'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'
import { useFinishAddAPet } from '../wizard/use-finish-add-a-pet'
import { InvitePetParentButton } from './invite-pet-parent-button'

const InviteParent = ({ animal }: { animal: Animal }) => {
  const { t } = useTranslation()
  const { t: tInvite } = useTranslation({ keyPrefix: 'features.shared_animals.animal_invite_parent' })
  const { finishAddingAPet, petSuccessfullyAddedDialog } = useFinishAddAPet()

  return (
    <>
      <StepPage
        scrollerTestID="AnimalInviteParentScreen"
        picture={<PetHead animalType={animal.animalType} />}
        title={tInvite('title')}
        text={tInvite('subtitle', { animalName: animal.name })}
        titleTestID="AnimalInviteParentScreenTitle"
        textTestID="AnimalInviteParentScreenSubtitle"
        buttonProps={{
          type: 'tertiary',
          text: t('global.done'),
          testID: 'AnimalInviteParentScreenDoneButton',
          onPress: () => finishAddingAPet(animal.id),
        }}
      >
        <InvitePetParentButton
          animal={animal}
          buttonText={tInvite('cta')}
          testID="AnimalInviteParentScreenInviteButton"
        />
      </StepPage>
      {petSuccessfullyAddedDialog}
    </>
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
