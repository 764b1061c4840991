import { useEffect } from 'react'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'

/** Tells the owner once for each load that failed. */
export const useShowLoadFailure = (hasFailed: boolean) => {
  const { t } = useTranslation()
  const { showConfirm } = useGlobalDialog()

  useEffect(() => {
    if (!hasFailed) return
    showConfirm({
      title: t('global.error.server_unreachable_title'),
      message: t('global.error.server_unreachable_caption'),
      buttonText: t('global.ok'),
    })
  }, [hasFailed]) // eslint-disable-line react-hooks/exhaustive-deps -- once for each failure, not for each drawing
}
