import { useImperativeHandle, useState, type Ref } from 'react'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { useDeleteSharedAnimalMutation, wasTold, type PetParent } from '~/packages/service-access'
import { Dialog, useDialog } from '~/packages/ui-kit'

export interface RemoveParentDialogRef {
  openDialogForParent: (parent: PetParent) => void
}

interface Props {
  ref: Ref<RemoveParentDialogRef>
  animalId?: number
  animalName?: string
  onRemoveParentSuccess: (parent: PetParent) => void
}

/** Asks before somebody loses the pet. */
export const RemoveParentDialog = ({ ref, animalId, animalName = '', onRemoveParentSuccess }: Props) => {
  const { t } = useTranslation()
  const { showAlert } = useGlobalDialog()
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const [parent, setParent] = useState<PetParent>()
  const [removeParent, { isLoading }] = useDeleteSharedAnimalMutation()
  const parentName = parent?.name ?? ''

  useImperativeHandle(ref, () => ({
    openDialogForParent: chosen => {
      setParent(chosen)
      openDialog()
    },
  }))

  const remove = async () => {
    if (!animalId || !parent) return
    const { error } = await removeParent({ animalId, userId: parent.id })
    closeDialog()
    if (wasTold(error)) return
    if (error) return showAlert({ title: t('global.error.server_unreachable_title') })
    onRemoveParentSuccess(parent)
    showAlert({
      title: t('features.shared_animals.removed_title'),
      message: t('features.shared_animals.removed_subtitle'),
    })
  }

  return (
    <Dialog
      testID="RemoveParentDialog"
      visible={dialogVisible}
      title={t('features.shared_animals.remove_parent_dialog_title', { parentName })}
      message={t('features.shared_animals.remove_parent_dialog_subtitle', { parentName, animalName })}
      actionDirection="vertical"
      primaryAction={{
        testID: 'RemoveParentDialogRemoveButton',
        text: t('features.shared_animals.remove_cta'),
        isLoading,
        onPress: remove,
      }}
      secondaryAction={{
        testID: 'RemoveParentDialogCancelButton',
        text: t('global.cancel'),
        onPress: closeDialog,
      }}
      onEscape={closeDialog}
    />
  )
}
