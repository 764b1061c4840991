/*
 * Tells the owner why an update of their data failed. The dialog is visible for as long as
 * `updateError` is truthy, and no close handler is passed, so the parent takes it away by clearing
 * that value.
 */
import { useTranslation } from '~/packages/localisation'
import { hasDataProperty, isRequestFailure } from '~/packages/service-access'
import { Dialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { View } from 'react-native'

/** What the service says of a refused update, else all that is known of the failure. */
const describe = (error: unknown) =>
  isRequestFailure(error) && hasDataProperty(error) && error.data
    ? `${String(error.status)}: ${String((error.data as { message?: string }).message)}`
    : JSON.stringify(error)

/**
 * The text is built only while there is an error: a refusal with status 422 and the message "Too
 * long" reads `422: Too long`.
 */
export const UpdateUserErrorDialog = ({ updateError }: { updateError: unknown }) => {
  const { t } = useTranslation()
  return (
    <Dialog visible={!!updateError} title={t('global.error_boundary.header')}>
      <View testID="UpdateUserErrorDialog">
        <Typography
          testID="UpdateUserErrorDialogText"
          text={updateError ? describe(updateError) : ''}
          extraStyle="text-body text-black-1"
        />
      </View>
    </Dialog>
  )
}
