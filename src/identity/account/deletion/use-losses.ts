import { useTranslation } from '~/packages/localisation'
import { featureConfigurations } from '~/packages/theme'
import type { DialogInfoProps } from './dialog-info'

const { deleteAccountDialogType } = featureConfigurations.editAccountScreen

/** What goes with the account, which differs by edition. */
export const useLosses = (): DialogInfoProps => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })
  const subtitle = t('delete_account_dialog_caption')
  if (deleteAccountDialogType === 'info')
    return {
      subtitle,
      bulletPoints: [t('delete_account_dialog_caption_list_1'), t('delete_account_dialog_caption_list_2')],
    }
  if (deleteAccountDialogType === 'extraInfo')
    return {
      subtitle,
      bulletPoints: [t('delete_account_dialog_caption_list_3')],
      extraText: t('delete_account_dialog_caption_2'),
      extraBulletPoints: [t('delete_account_dialog_caption_list_4'), t('delete_account_dialog_caption_list_5')],
    }
  return { subtitle }
}
