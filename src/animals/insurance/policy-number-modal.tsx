/*
 * Lets the owner enter, change or clear a policy number in a dialog. The form starts with the
 * current number and follows it when the pet is reloaded. Saving trims the input and sends it;
 * success notifies the caller and closes the dialog, while a failure stays in the open dialog as a
 * message under the field. Cancelling returns the form to the last known number.
 */
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { isNetworkRequestFailure, useUpdatePolicyNumberMutation } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { TextField } from '~/packages/ui-kit/molecules'

interface Props {
  isOpen: boolean
  onClose: () => void
  animalId: number
  currentPolicyNumber?: string
  onSuccess: () => void
}

/** An emptied field takes the number away. */
export const PolicyNumberModal = ({ isOpen, onClose, animalId, currentPolicyNumber = '', onSuccess }: Props) => {
  const { t } = useTranslation()
  // Default values count for the first render only, which is why the effect below is needed as
  // well.
  const { control, handleSubmit, reset, setError } = useForm({ defaultValues: { policyNumber: currentPolicyNumber } })
  const [updatePolicyNumber, { isLoading }] = useUpdatePolicyNumberMutation()

  // Makes a reloaded number the new starting value, so that a later cancel returns to it and not
  // to the one before.
  useEffect(() => reset({ policyNumber: currentPolicyNumber }), [reset, currentPolicyNumber])

  const cancel = () => {
    // Drops the typed text and any error. The component stays mounted while closed, so they would
    // be there again at the next opening.
    reset()
    onClose()
  }
  const save = handleSubmit(async ({ policyNumber }) => {
    // " AB 12 " is sent as "AB 12". Blanks alone become an empty text and then undefined, which
    // stands for no number.
    const { error } = await updatePolicyNumber({ animalId, policyNumber: policyNumber.trim() || undefined })
    if (error) {
      Sentry.captureException(error)
      const reason = isNetworkRequestFailure(error) ? 'offline_caption' : 'server_unreachable_caption'
      // Set on the field, so the typed number remains and can be sent again.
      setError('policyNumber', { message: t(`global.error.${reason}`) })
      return
    }
    // Not awaited: the dialog closes at once, and the row changes when the reload is done.
    onSuccess()
    onClose()
  })

  return (
    <Dialog
      visible={isOpen}
      title={t('features.animals.insurance_details.add_policy_title')}
      primaryAction={{ testID: 'SavePolicyNumberButton', text: t('global.ok'), isLoading, onPress: save }}
      secondaryAction={{
        testID: 'CancelPolicyNumberButton',
        text: t('global.cancel'),
        onPress: cancel,
      }}
      onEscape={cancel}
    >
      <View style={tw`gap-4`}>
        <Typography
          text={t('features.animals.insurance_details.policy_description')}
          extraStyle="text-body text-black-1"
        />
        <TextField
          control={control}
          name="policyNumber"
          testID="PolicyNumberInput"
          title={t('features.animals.insurance_details.policy_number')}
          placeholder={t('features.animals.insurance_details.add_policy_placeholder')}
          autoCorrect={false}
          onSubmitEditing={save}
        />
      </View>
    </Dialog>
  )
}
