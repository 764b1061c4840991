import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { useGetAnimalListQuery } from '~/packages/service-access'
import type { Service } from '~/src/services'

/** An owner waits for one call at a time: who has a pet in the queue can't join it again. */
export const useValidateAnimalsQueue = () => {
  const { t } = useTranslation({ keyPrefix: 'features.booking' })
  const { showConfirm } = useGlobalDialog()
  const { data: animals = [] } = useGetAnimalListQuery()

  /** Tells the owner when the answer is yes. */
  const validateIsAnimalInQueue = ({ isQueueable }: Pick<Service, 'isQueueable'>) => {
    const isRefused = !!isQueueable && animals.some(({ inQueue }) => !!inQueue?.queueStatus)
    if (isRefused)
      showConfirm({
        title: t('already_in_queue'),
        message: t('already_in_queue_message'),
        buttonText: t('already_in_queue_button_text'),
      })
    return isRefused
  }

  return { validateIsAnimalInQueue }
}
