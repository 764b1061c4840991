import { View } from 'react-native'
import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Button, ListItemAdditionalInformation } from '~/packages/ui-kit/molecules'
import { useLeaveQueue } from './use-leave-queue'
import { useQueueStatus } from './use-queue-status'
import { WaitingTime } from './waiting-time'

interface Props {
  appointment: Appointment
  /** "Cases" returns to the list of cases, all else to the home screen. */
  navigateOnCancel?: string
}

/** How long the wait for the vet team still is, and the way out of the queue. */
export const LeaveQueueComponent = ({ appointment, navigateOnCancel }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const { animal, queueStatus } = appointment
  const latestStatus = useQueueStatus(animal.id, !!queueStatus, queueStatus)
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const { showAlert } = useGlobalDialog()
  const { leave, isLeaving } = useLeaveQueue({
    appointment,
    navigateOnCancel,
    onLeft: () =>
      showAlert({ title: t('dialogs.leave_queue.success.title'), message: t('dialogs.leave_queue.success.message') }),
  })
  if (!queueStatus) return null

  return (
    <View testID="LeaveQueue">
      <WaitingTime status={latestStatus ?? queueStatus} />
      <ListItemAdditionalInformation withAttention text={t('expecting_vet_assign', { petName: animal.name })} />
      <Button
        testID="LeaveQueueButton"
        type="secondary"
        text={t('leave_queue')}
        onPress={openDialog}
        extraContainerStyle="mt-4"
      />
      <Dialog
        testID="LeaveQueueDialog"
        visible={dialogVisible}
        title={t('dialogs.leave_queue.confirm.title')}
        message={t('dialogs.leave_queue.confirm.message')}
        actionDirection="vertical"
        primaryAction={{
          testID: 'Button',
          text: t('dialogs.leave_queue.confirm.confirm_button'),
          isLoading: isLeaving,
          onPress: leave,
        }}
        secondaryAction={{
          text: t('dialogs.leave_queue.confirm.cancel_button'),
          disabled: isLeaving,
          onPress: closeDialog,
        }}
        onEscape={isLeaving ? undefined : closeDialog}
      />
    </View>
  )
}
