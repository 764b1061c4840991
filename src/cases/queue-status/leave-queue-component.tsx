/*
 * Gathers the status and texts for an appointment in the queue and hands them to the shared
 * way-out component. Once the owner has left, a dialog confirms it.
 */
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { useQueueStatus } from './use-queue-status'
import { WayOut, type WaitingProps } from './way-out'

/** How long the wait for the vet team still is, and the way out of the queue. */
export const LeaveQueueComponent = ({ appointment, navigateOnCancel }: WaitingProps) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const { animal, queueStatus } = appointment
  // Called before the return below, since React needs the same hooks on each drawing. The second
  // argument tells it whether there is a queue status at all.
  const latestStatus = useQueueStatus(animal.id, !!queueStatus, queueStatus)
  const { showAlert } = useGlobalDialog()
  // The appointment's own status decides whether anything is drawn, and fills in while the hook
  // has none.
  if (!queueStatus) return null

  return (
    <WayOut
      appointment={appointment}
      navigateOnCancel={navigateOnCancel}
      status={latestStatus ?? queueStatus}
      notice={t('expecting_vet_assign', { petName: animal.name })}
      button={{ testID: 'LeaveQueueButton', text: t('leave_queue') }}
      question={{
        title: t('dialogs.leave_queue.confirm.title'),
        message: t('dialogs.leave_queue.confirm.message'),
        yes: { testID: 'Button', text: t('dialogs.leave_queue.confirm.confirm_button') },
        no: t('dialogs.leave_queue.confirm.cancel_button'),
      }}
      onLeft={() =>
        showAlert({ title: t('dialogs.leave_queue.success.title'), message: t('dialogs.leave_queue.success.message') })
      }
    />
  )
}
