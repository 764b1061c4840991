import { useEffect, useEffectEvent } from 'react'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useInAppBrowser } from '~/packages/navigation'
import { featureConfigurations } from '~/packages/theme'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { useLogout } from '~/src/identity'

const { showLink, fontWeight } = featureConfigurations.partnerLookup.failureDialog

const messages = {
  lookup: 'dialog_message',
  animal: 'dialog_animal_message',
  resync: 'dialog_resync_message',
} as const

interface Props {
  /** Picks the message. */
  type?: keyof typeof messages
  titleType?: 'lookup' | 'partner'
  /** Whether the insurer found what it was asked for; not set while it is still asked. */
  valid?: boolean | null
  /** Every button does it. */
  reset: () => void
  onSuccess?: () => void
  onReject?: () => void
  /** Whoever can't go on without a policy may sign out. */
  showLogout?: boolean
}

/** Tells that the insurer, whose edition this is, found nothing. */
export const PartnerLookup = ({
  type = 'lookup',
  titleType = 'lookup',
  valid,
  reset,
  onSuccess,
  onReject,
  showLogout = false,
}: Props) => {
  const { t } = useTranslation({ keyPrefix: 'components.lookup' })
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const logout = useLogout()
  const { openLink } = useInAppBrowser()
  const url = Config.PARTNER_ACCOUNT_URL || Config.PARTNER_URL

  const answer = useEffectEvent((isValid: boolean) => {
    if (isValid) return onSuccess?.()
    openDialog()
    onReject?.()
  })
  useEffect(() => {
    if (typeof valid === 'boolean') answer(valid)
  }, [valid])

  const close = () => {
    reset()
    closeDialog()
  }
  const tryAgain = type === 'lookup' ? t('dialog_primary_action') : t('dialog_animal_primary_action')

  return (
    <Dialog
      testID="partner-lookup"
      visible={dialogVisible}
      title={t(titleType === 'partner' ? 'dialog_partner_title' : 'dialog_title')}
      message={t(messages[type], { partner: Config.NAME, url })}
      messageType="html"
      htmlCustomBaseStyle={{ fontWeight }}
      secondaryInfo={showLink === 'quilmar' ? t('dialog_secondary_text') : undefined}
      secondaryInfoType="html"
      actionDirection="vertical"
      primaryAction={{
        text: showLogout ? t('dialog_logout_action') : tryAgain,
        onPress: () => {
          close()
          if (showLogout) void logout()
        },
      }}
      secondaryAction={{
        text: t('dialog_secondary_action'),
        onPress: () => {
          close()
          setTimeout(() => void openLink(url), 0) // an iPhone shows no page above a dialog that is still there
        },
      }}
    />
  )
}
