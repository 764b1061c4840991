import { useMemo } from 'react'
import { t } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { wasTold } from '~/packages/service-access'

/** What an owner is told when photos or videos can't be sent, removed or listed, unless a dialog has told it already. */
export const useMediaFailures = () => {
  const { showConfirm } = useGlobalDialog()
  return useMemo(
    () => ({
      showUploadFailure: (error: unknown) => {
        if (wasTold(error)) return
        showConfirm({
          title: t('components.media.upload_media_failure_title'),
          message: t('components.media.upload_media_failure_caption'),
          buttonText: t('features.booking.got_it_button'),
        })
      },
      showServerUnreachable: (error: unknown) => {
        if (wasTold(error)) return
        showConfirm({
          title: t('global.error.server_unreachable_title'),
          message: t('global.error.server_unreachable_caption'),
          buttonText: t('features.booking.got_it_button'),
        })
      },
    }),
    [showConfirm],
  )
}
