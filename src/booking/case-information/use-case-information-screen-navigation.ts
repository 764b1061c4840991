import { useSelector } from 'react-redux'
import { navigate, useIsOpen } from '~/packages/navigation'
import { featureConfigurations } from '~/packages/theme'
import { bookingStepFor, getAppointment, getService } from '~/src/services'
import { useUpdateAppointmentMutation } from '../booking-api'
import { getFallbackConcernArea } from '../booking-slice'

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

  /** Gives whether the description was saved. The booking goes on without it too: the vet can ask. */
  const navigationHelper = async () => {
    const mayQueue = featureConfigurations.appointments.queueEnabled && !redirectToSelectSlot
    const { error } = await updateAppointment({
      appointmentId,
      description,
      ...(mayQueue && service.isQueueable && { serviceId }),
    })
    // Whoever went back meanwhile has changed their mind.
    if (isOpen()) navigate(bookingStepFor(service, mayQueue && triage !== 'vet'))
    return !error
  }

  return { navigationHelper, isLoading }
}
