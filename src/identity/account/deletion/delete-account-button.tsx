import { useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useTranslation } from '~/packages/localisation'
import { isRefused, useUser } from '~/packages/service-access'
import { Dialog, useDialog, useOneAtATime } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, TextField } from '~/packages/ui-kit/molecules'
import { useLogout } from '../../signed-in/use-logout'
import { DialogInfo } from './dialog-info'
import { useLosses } from './use-losses'

const READABLE = 'text-body text-black-1'

/** Deletes the account, once the owner has read what is lost and typed a word. */
export const DeleteAccountButton = () => {
  const { t } = useTranslation()
  const { t: tIdentity } = useTranslation({ keyPrefix: 'features.identity' })
  const { deleteUser } = useUser()
  const logout = useLogout()
  const losses = useLosses()
  const deletion = useDialog()
  const refusal = useDialog()
  const [step, setStep] = useState<'initial' | 'prompt'>('initial')
  const { control, reset } = useForm({ defaultValues: { confirmDeleteAccount: '' } })
  const typed = useWatch({ control, name: 'confirmDeleteAccount' })
  const keyword = tIdentity('delete_account_keyword') || 'DELETE'
  const instruction = tIdentity('continue_to_delete', { keyword })

  const closeDeleteDialog = () => {
    deletion.closeDialog()
    setStep('initial')
    reset()
  }

  const [removeAccountHandler, isDeleting] = useOneAtATime(async () => {
    try {
      await deleteUser()
      void logout()
      closeDeleteDialog()
    } catch (error) {
      closeDeleteDialog()
      if (isRefused(error)) refusal.openDialog() // all else has told the owner already
    }
  })

  const primaryAction =
    step === 'initial'
      ? { text: t('global.continue'), testID: 'continueButton', onPress: () => setStep('prompt') }
      : {
          text: t('global.delete'),
          testID: 'deleteButton',
          danger: true,
          disabled: typed !== keyword,
          isLoading: isDeleting,
          onPress: () => void removeAccountHandler(),
        }

  return (
    <>
      <Button
        type="tertiary"
        danger
        testID="deleteAccountButton"
        text={tIdentity('delete_account')}
        icon={{ key: 'DeleteIcon', position: 'left' }}
        onPress={deletion.openDialog}
      />
      <Dialog
        testID="deleteAccountDialog"
        visible={deletion.dialogVisible}
        title={tIdentity('delete_your_account')}
        primaryAction={primaryAction}
        secondaryAction={{
          text: t('global.cancel'),
          testID: 'cancelButton',
          onPress: closeDeleteDialog,
        }}
        onEscape={closeDeleteDialog}
      >
        {step === 'initial' ? (
          <DialogInfo {...losses} />
        ) : (
          <>
            <Typography text={tIdentity('delete_account_dialog_caption_note')} extraStyle={READABLE} />
            <Typography text={instruction} extraStyle={`${READABLE} mt-6`} />
            <TextField
              control={control}
              name="confirmDeleteAccount"
              accessibilityLabel={instruction}
              autoCapitalize="characters"
              autoCorrect={false}
              testID="deleteAccountInput"
            />
          </>
        )}
      </Dialog>
      <Dialog
        testID="deleteAccountInfoDialog"
        visible={refusal.dialogVisible}
        title={tIdentity('delete_account_forbidden_dialog_title')}
        message={tIdentity('delete_account_forbidden_dialog_caption')}
        primaryAction={{ text: t('global.ok'), testID: 'okButton', onPress: refusal.closeDialog }}
        onEscape={refusal.closeDialog}
      />
    </>
  )
}
