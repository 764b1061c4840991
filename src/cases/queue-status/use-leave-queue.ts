import type { Appointment } from '~/packages/constants'
import { useGlobalDialog } from '~/packages/navigation'
import { isAlreadyCancelledError, useLeaveQueueMutation } from '~/packages/service-access'
import { leaveCancelled, trackCancelling } from '../cancellation/cancelled'

interface Options {
  appointment: Appointment
  navigateOnCancel?: string
  /** Runs once the owner is back at the tabs. */
  onLeft?: () => void
}

/** Takes a pet out of the queue, or a request back. Who had left already has left. */
export const useLeaveQueue = ({ appointment, navigateOnCancel, onLeft }: Options) => {
  const { showRequestFailure } = useGlobalDialog()
  const [sendLeave, { isLoading }] = useLeaveQueueMutation()

  const leave = async () => {
    trackCancelling(appointment)
    const { error } = await sendLeave(appointment.id)
    if (error && !isAlreadyCancelledError(error)) return showRequestFailure(error)
    leaveCancelled(navigateOnCancel)
    onLeft?.()
  }

  return { leave, isLeaving: isLoading }
}
