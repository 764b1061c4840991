import { useRoute } from '@react-navigation/native'
import { Fragment, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { UserProvider, useUserContext } from '~/packages/providers'
import type { Animal } from '~/packages/service-access'
import { colors, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'
import { InvitePetParentButton } from './invite-pet-parent-button'
import { getPetParentsSectionProps, sortPetParents } from './pet-parents'
import { RemoveParentDialog, type RemoveParentDialogRef } from './remove-parent-dialog'

const removeIcon = { icon: 'CancelIcon', size: 24, fill: colors.icon.default, testID: 'RemoveAnimalParentIcon' }

const PetParents = ({ animal }: { animal: Animal }) => {
  const { t } = useTranslation({ keyPrefix: 'features.shared_animals' })
  const { params } = useRoute<ScreenRoute<'AnimalParentsScreen'>>()
  const { user } = useUserContext()
  const dialog = useRef<RemoveParentDialogRef>(null)
  const [removed, setRemoved] = useState<number[]>([])

  // A link names no parents.
  const known = params.parents?.length
    ? params.parents
    : getPetParentsSectionProps({ animal, currentUser: { id: user.id, name: user.displayName } }).parents
  const parents = sortPetParents({ parents: known, currentUserId: user.id })!.filter(({ id }) => !removed.includes(id))
  const { id: animalId, name: animalName } = animal

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-light`}>
      <ScrollView
        testID="AnimalParentsScreen"
        bounces={false}
        contentContainerStyle={tw`${COLUMN} grow px-5 pb-6 pt-2`}
      >
        <Typography
          text={t('shared_animal_parents', { animalName, count: parents.length })}
          testID="SharedAnimalParentTitle"
        />
        <View testID="AnimalParents" style={tw`mt-1`}>
          {parents.map(parent => (
            <Fragment key={parent.id}>
              <View style={tw`py-1`}>
                <ListItemAction
                  testID="sharedAnimalParentListItem"
                  infoMode
                  primaryLabel={parent.id === user.id ? `${parent.name} (${t('you')})` : parent.name}
                  {...(parent.id !== user.id && {
                    icon: removeIcon,
                    iconOnRight: true,
                    onIconPress: () => dialog.current?.openDialogForParent(parent),
                  })}
                />
              </View>
              <ListItemDivider extraStyle="my-0" />
            </Fragment>
          ))}
        </View>
        <View style={tw`mt-auto gap-4 pt-6`}>
          <Typography
            text={t('animal_parents_more_info', { animalName })}
            extraStyle="text-body text-black-1"
            testID="SharedAnimalParentInfo"
          />
          <InvitePetParentButton
            animal={animal}
            buttonText={t('invite_pet_parents')}
            ButtonIcon={{ key: 'PlusIcon', position: 'left' }}
          />
        </View>
      </ScrollView>
      <RemoveParentDialog
        ref={dialog}
        animalId={animalId}
        animalName={animalName}
        onRemoveParentSuccess={({ id }) => setRemoved(ids => [...ids, id])}
      />
    </SafeAreaView>
  )
}

/** Where the owner of a pet says who else has it. */
export const AnimalParentsScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'AnimalParentsScreen'>>().params
  return (
    <UserProvider screenName="AnimalParentsScreen">
      <WhenAnimalLoaded animalId={animalId}>{animal => <PetParents animal={animal} />}</WhenAnimalLoaded>
    </UserProvider>
  )
}
