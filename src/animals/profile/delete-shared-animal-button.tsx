import { useTranslation } from '~/packages/localisation'
import { useDeleteSharedAnimalMutation, useGetUserQueryState, type Animal } from '~/packages/service-access'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Button, ListItemAdditionalInformation } from '~/packages/ui-kit/molecules'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'

interface Props {
  animal: Animal
  onSuccess: () => void
}

/** The way out for those with whom the owner shares the pet. */
export const DeleteSharedAnimalButton = ({ animal: { id: animalId, name, isSharedBy }, onSuccess }: Props) => {
  const { t } = useTranslation()
  const { data: user } = useGetUserQueryState()
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const [leaveAnimal, { error: refusal, isLoading }] = useDeleteSharedAnimalMutation()
  if (!user) throw new Error('No user provided!')

  const confirm = async () => {
    const { error } = await leaveAnimal({ animalId, userId: user.id })
    closeDialog()
    if (!error) onSuccess()
  }

  return (
    <>
      <ListItemAdditionalInformation
        icon="InfoIcon"
        text={t('features.animals.delete_shared_information', { owner: isSharedBy?.name ?? '' })}
      />
      <Button
        testID="DeleteAnimalSharedButton"
        type="secondary"
        danger
        text={t('features.animals.delete_shared_button')}
        icon={{ key: 'DeleteIcon', position: 'left' }}
        onPress={openDialog}
      />
      <Dialog
        testID="DeleteSharedAnimalDialog"
        visible={dialogVisible}
        title={t('features.animals.delete_shared_dialog_title')}
        message={t('features.animals.delete_shared_dialog_message', { name })}
        actionDirection="vertical"
        primaryAction={{
          testID: 'DeleteSharedAnimalDialogButton',
          text: t('features.animals.delete_shared_dialog_action'),
          isLoading,
          onPress: confirm,
        }}
        secondaryAction={{
          testID: 'CancelButton',
          text: t('global.cancel'),
          onPress: closeDialog,
        }}
        onEscape={closeDialog}
      />
      <AnimalApiErrorDialog error={refusal} />
    </>
  )
}
