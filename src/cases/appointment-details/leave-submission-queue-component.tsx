import { useTranslation } from '~/packages/localisation'
import { WayOut, type WaitingProps } from '../queue-status/way-out'

/** How long the answer to a request takes, and the way to withdraw it. */
export const LeaveSubmissionQueueComponent = ({ appointment, navigateOnCancel }: WaitingProps) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const withdraw = t('tick_submission.cancel_cta')
  if (!appointment.queueStatus) return null

  return (
    <WayOut
      appointment={appointment}
      navigateOnCancel={navigateOnCancel}
      status={appointment.queueStatus}
      notice={t('tick_submission.waiting_description')}
      button={{ testID: 'CancelSubmissionButton', text: withdraw }}
      question={{
        title: t('dialogs.leave_queue.tick_submission.confirm.title'),
        message: t('dialogs.leave_queue.tick_submission.confirm.message'),
        yes: { testID: 'CancelSubmissionButtonDialog', text: withdraw },
        no: t('dialogs.leave_queue.tick_submission.confirm.cancel_button'),
      }}
    />
  )
}
