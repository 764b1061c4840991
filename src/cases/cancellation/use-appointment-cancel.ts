import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { isAlreadyCancelledError, usePutAppointmentCancelMutation } from '~/packages/service-access'
import { leaveCancelled, trackCancelling } from './cancelled'
import type { CancelReason } from './cancellation-reason-dialog'

/** The way from "Cancel appointment" over the reason to the tabs. What somebody cancelled before is cancelled. */
export const useAppointmentCancel = (appointment: Appointment, navigateOnCancel?: string) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const { key } = useRoute()
  const { showAlert, showRequestFailure } = useGlobalDialog()
  const [step, setStep] = useState<'closed' | 'reason' | 'confirm'>('closed')
  const [reason, setReason] = useState<CancelReason>('other')
  const [sendCancel, { isLoading }] = usePutAppointmentCancelMutation()

  const cancel = async () => {
    trackCancelling(appointment, reason)
    const { error } = await sendCancel({ appointmentId: appointment.id, reason })
    if (error && !isAlreadyCancelledError(error)) {
      setStep('closed')
      showRequestFailure(error)
      return
    }
    leaveCancelled(key, navigateOnCancel)
    showAlert({
      title: t('appt_cancelation_success_dialog_title'),
      message: t('appt_cancelation_success_dialog_message'),
    })
  }

  return {
    step,
    isCancelling: isLoading,
    open: () => setStep('reason'),
    close: () => setStep('closed'),
    chooseReason: (chosen: CancelReason) => {
      setReason(chosen)
      setStep('confirm')
    },
    cancel,
  }
}
