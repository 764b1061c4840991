import { useEffect } from 'react'
import { useTranslation } from '~/packages/localisation'
import { goBack } from '~/packages/navigation'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'

/** The provider could not begin the payment: the card is not to blame. */
const NOT_CREATED = 'PSP.GP.TRN-CREATE'

export const PaymentFailedErrorDialog = ({ errorCode }: { errorCode: string | null }) => {
  const { t } = useTranslation({ keyPrefix: 'features.booking.failed_payment' })
  const { dialogVisible, openDialog, closeDialog } = useDialog(errorCode !== null)

  useEffect(() => {
    if (errorCode !== null) openDialog()
  }, [errorCode, openDialog])

  const leave = () => {
    closeDialog()
    goBack()
  }

  return (
    <Dialog
      visible={dialogVisible}
      testID="ErrorDialog"
      title={t('dialog_title')}
      message={t(errorCode === NOT_CREATED ? 'dialog_api_error_message' : 'dialog_generic_message')}
      actionDirection="vertical"
      primaryAction={{ text: t('dialog_button'), testID: 'ErrorDialogGoBackButton', onPress: leave }}
    >
      <Typography type="tertiary" text={errorCode ?? ''} />
    </Dialog>
  )
}
