import { useRoute } from '@react-navigation/native'
import type { Appointment } from '~/packages/constants'
import { useGlobalDialog } from '~/packages/navigation'
import {
  isAlreadyCancelledError,
  isRefused,
  useLazyGetAppointmentDetailsQuery,
  useLeaveQueueMutation,
} from '~/packages/service-access'
import { leaveCancelled, trackCancelling } from '../cancellation/cancelled'
import { useLazyGetCaseDetailsQuery } from '../cases-api'

interface Options {
  appointment: Appointment
  navigateOnCancel?: string
  /** Runs once the owner is back at the tabs. */
  onLeft?: () => void
}

/** Takes a pet out of the queue, or a request back. Who had left already has left. */
export const useLeaveQueue = ({ appointment, navigateOnCancel, onLeft }: Options) => {
  const { key } = useRoute()
  const { showRequestFailure } = useGlobalDialog()
  const [sendLeave, { isLoading }] = useLeaveQueueMutation()
  const [askForAppointment] = useLazyGetAppointmentDetailsQuery()
  const [askForCase] = useLazyGetCaseDetailsQuery()

  /** A vet has begun with the pet meanwhile. What is open shows that as soon as it is loaded. */
  const isTakenOn = async () => {
    const { data, isSuccess } = await askForAppointment(appointment.id)
    if (!isSuccess || data.queueStatus) return false
    if (data.caseId) void askForCase(data.caseId)
    return true
  }

  const leave = async () => {
    trackCancelling(appointment)
    const { error } = await sendLeave(appointment.id)
    if (error && !isAlreadyCancelledError(error)) {
      if (!isRefused(error) || !(await isTakenOn())) showRequestFailure(error)
      return
    }
    leaveCancelled(key, navigateOnCancel)
    onLeft?.()
  }

  return { leave, isLeaving: isLoading }
}
