/*
 * Tells the owner that details of the pet are missing and offers the way to its profile. The first
 * button leads there, and the second, like escaping, only closes the dialog.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { Dialog } from '~/packages/ui-kit'

interface Props {
  animal: Animal
  visible: boolean
  onDialogClose: () => void
}

/** A vet prescribes nothing for a pet whose age and gender nobody knows. */
export const PetDetailsMoreInformation = ({ animal, visible, onDialogClose }: Props) => {
  const { t } = useTranslation()
  const navigation = useNavigation()

  // The profile opens on top of the present screen, which stays mounted beneath it. The dialog has
  // to be closed as well, or it would still be open when the owner comes back.
  const completeProfile = () => {
    navigation.navigate('AnimalOverviewScreen', { animalId: animal.id, name: animal.name })
    onDialogClose()
  }

  return (
    <Dialog
      testID="PetDetailsMoreInfoDialog"
      visible={visible}
      title={t('features.services.pet_details_dialog.missing_info.title')}
      message={t('features.services.pet_details_dialog.missing_info.subtitle')}
      actionDirection="vertical"
      onEscape={onDialogClose}
      primaryAction={{ testID: 'UpdateButton', text: t('global.update'), onPress: completeProfile }}
      secondaryAction={{
        testID: 'CancelButton',
        text: t('features.services.pet_details_dialog.cancel_button'),
        onPress: onDialogClose,
      }}
    />
  )
}
