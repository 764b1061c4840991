import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Button, ListItemAdditionalInformation } from '~/packages/ui-kit/molecules'
import { useLeaveQueue } from '../queue-status/use-leave-queue'
import { WaitingTime } from '../queue-status/waiting-time'

interface Props {
  appointment: Appointment
  /** "Cases" returns to the list of cases, all else to the home screen. */
  navigateOnCancel?: string
}

/** How long the answer to a request takes, and the way to withdraw it. */
export const LeaveSubmissionQueueComponent = ({ appointment, navigateOnCancel }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const { leave, isLeaving } = useLeaveQueue({ appointment, navigateOnCancel })
  if (!appointment.queueStatus) return null

  return (
    <>
      <WaitingTime status={appointment.queueStatus} />
      <ListItemAdditionalInformation withAttention text={t('tick_submission.waiting_description')} />
      <Button
        testID="CancelSubmissionButton"
        type="secondary"
        text={t('tick_submission.cancel_cta')}
        onPress={openDialog}
        extraContainerStyle="mt-4"
      />
      <Dialog
        testID="LeaveQueueDialog"
        visible={dialogVisible}
        title={t('dialogs.leave_queue.tick_submission.confirm.title')}
        message={t('dialogs.leave_queue.tick_submission.confirm.message')}
        actionDirection="vertical"
        primaryAction={{
          testID: 'CancelSubmissionButtonDialog',
          text: t('tick_submission.cancel_cta'),
          isLoading: isLeaving,
          onPress: leave,
        }}
        secondaryAction={{
          text: t('dialogs.leave_queue.tick_submission.confirm.cancel_button'),
          disabled: isLeaving,
          onPress: closeDialog,
        }}
        onEscape={isLeaving ? undefined : closeDialog}
      />
    </>
  )
}
