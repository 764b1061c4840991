import { useSelector } from 'react-redux'
import { navigate, useGlobalDialog, useIsHere, useIsOpen } from '~/packages/navigation'
import { isRefused } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { bookingStepFor, getAppointment, getService } from '~/src/services'
import { useUpdateAppointmentMutation } from '../booking-api'
import { getFallbackConcernArea } from '../booking-slice'
import { useLeadOnIfBooked } from '../use-lead-on-if-booked'

interface Props {
  description: string
  /** Whatever was chosen before, a time comes next. */
  redirectToSelectSlot?: boolean
}

/** Saves the description and leads on: to the vet team's queue where the service has one, else to the choice of a time. */
export const useCaseInformationScreenNavigation = ({ description, redirectToSelectSlot = false }: Props) => {
  const { id: appointmentId } = useSelector(getAppointment)
  const service = useSelector(getService)
  const { serviceId, triage } = useSelector(getFallbackConcernArea)
  const [updateAppointment, { isLoading }] = useUpdateAppointmentMutation()
  const isOpen = useIsOpen()
  const isHere = useIsHere()
  const { showRequestFailure } = useGlobalDialog()
  const leadOnIfBooked = useLeadOnIfBooked()

  /** Gives whether the description was saved. Without it the booking doesn't go on: the vet would find nothing. */
  const navigationHelper = async () => {
    const mayQueue = featureConfigurations.appointments.queueEnabled && !redirectToSelectSlot
    const { error } = await updateAppointment({
      appointmentId,
      description,
      ...(mayQueue && service.isQueueable && { serviceId }),
    })
    if (!isOpen()) return !error // whoever went back meanwhile has changed their mind
    if (!error) {
      if (isHere()) navigate(bookingStepFor(service, mayQueue && triage !== 'vet'))
    } else if (!isRefused(error) || !(await leadOnIfBooked())) showRequestFailure(error)
    return !error
  }

  return { navigationHelper, isLoading }
}
