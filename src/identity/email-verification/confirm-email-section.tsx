/*
 * Shows a warning and a button that sends the message again for as long as usePendingEmail reports
 * a pending check. Otherwise it renders nothing, not even the divider.
 */
import { useTranslation } from '~/packages/localisation'
import { ListItemAdditionalInformation, ListItemButton } from '~/packages/ui-kit/molecules'
import { AccountDivider } from '../account/account-parts'
import { usePendingEmail } from './use-pending-email'

/** Reminds the owner of the message that was sent to their new address. */
export const ConfirmEmailSection = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })
  const { isPending, resend, isResending } = usePendingEmail()

  // Stands after both hooks, since they must run on each render, also while nothing is pending.
  if (!isPending) return null
  return (
    <>
      <ListItemAdditionalInformation
        testID="ConfirmEmailInformationText"
        type="warning"
        icon="AttentionIcon"
        text={t('confirm_email_inbox')}
      />
      <ListItemButton
        testID="ResendEmailLink"
        text={t('resend_email_link')}
        disabled={isResending}
        onPress={() => void resend()}
      />
      <AccountDivider />
    </>
  )
}
