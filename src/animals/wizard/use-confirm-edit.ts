import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { removeRoute, useGlobalDialog, useLater } from '~/packages/navigation'

const THANKS_MS = 2000

/** Thanks for an edit that is saved, and then closes the step. */
export const useConfirmEdit = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { key } = useRoute()
  const { showAlert } = useGlobalDialog()
  const later = useLater()

  return (close = () => removeRoute(key)) => {
    showAlert({
      title: t('pet_profile_successfully_updated_title'),
      message: t('pet_profile_successfully_updated_message'),
      closeDelayMs: THANKS_MS,
    })
    later(THANKS_MS, close)
  }
}
