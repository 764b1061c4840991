import { useDispatch } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { useDeleteAnimalMutation, type Animal } from '~/packages/service-access'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Button } from '~/packages/ui-kit/molecules'
import { pendingHealthAssessmentsApi, usePendingHealthAssessments } from '~/src/pet-health-tools'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'

interface Props {
  animal: Animal
  onSuccess: () => void
}

/** The owner's way out. */
export const DeleteAnimalButton = ({ animal: { id, name }, onSuccess }: Props) => {
  const dispatch = useDispatch()
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const { removeNotificationKey } = usePendingHealthAssessments()
  const [deleteAnimal, { error: refusal, isLoading }] = useDeleteAnimalMutation()

  const confirm = async () => {
    removeNotificationKey(id)
    const { error } = await deleteAnimal(id)
    closeDialog()
    if (error) return
    dispatch(pendingHealthAssessmentsApi.util.invalidateTags(['PendingHealthAssessments']))
    onSuccess()
  }

  return (
    <>
      <Button
        testID="DeleteAnimalButton"
        type="tertiary"
        danger
        text={t('delete_animal_profile')}
        icon={{ key: 'DeleteIcon', position: 'left' }}
        onPress={openDialog}
      />
      <Dialog
        testID="DeleteAnimalDialog"
        visible={dialogVisible}
        title={t('delete_dialog_title')}
        message={t('delete_dialog_message', { name })}
        primaryAction={{
          testID: 'DeleteAnimalDialogButton',
          text: t('delete_dialog_delete_button'),
          danger: true,
          isLoading,
          onPress: confirm,
        }}
        secondaryAction={{
          testID: 'CancelButton',
          text: t('delete_cancel_button'),
          onPress: closeDialog,
        }}
        onEscape={closeDialog}
      />
      <AnimalApiErrorDialog error={refusal} />
    </>
  )
}
