import { View } from 'react-native'
import type { Appointment, QueueStatus } from '~/packages/constants'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Button, ListItemAdditionalInformation } from '~/packages/ui-kit/molecules'
import { useLeaveQueue } from './use-leave-queue'
import { WaitingTime } from './waiting-time'

export interface WaitingProps {
  appointment: Appointment
  /** "Cases" returns to the list of cases, all else to the home screen. */
  navigateOnCancel?: string
}

interface Props extends WaitingProps {
  status: QueueStatus
  notice: string
  button: { testID: string; text: string }
  /** What is asked before the pet gives up its place. */
  question: { title: string; message: string; yes: { testID: string; text: string }; no: string }
  /** Runs once the owner is back at the tabs. */
  onLeft?: () => void
}

/** How long a pet still waits, and how it leaves. */
export const WayOut = ({ status, notice, button, question, ...leaving }: Props) => {
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const { leave, isLeaving } = useLeaveQueue(leaving)

  return (
    <View testID="LeaveQueue">
      <WaitingTime status={status} />
      <ListItemAdditionalInformation withAttention text={notice} />
      <Button {...button} type="secondary" onPress={openDialog} extraContainerStyle="mt-4" />
      <Dialog
        testID="LeaveQueueDialog"
        visible={dialogVisible}
        title={question.title}
        message={question.message}
        actionDirection="vertical"
        primaryAction={{ ...question.yes, isLoading: isLeaving, onPress: leave }}
        secondaryAction={{ text: question.no, onPress: closeDialog }}
        onEscape={closeDialog}
      />
    </View>
  )
}
