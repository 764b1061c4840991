import { handleEventTracker } from '~/packages/analytics'
import type { Appointment } from '~/packages/constants'
import { endScreen, resetToHome } from '~/packages/navigation'

/** Recorded with the press, whatever the service then says. */
export const trackCancelling = ({ id, animal, service }: Appointment, reason?: string) =>
  handleEventTracker('consultation_cancel_click', {
    pet_type: animal.animalType.key,
    service_type: service?.name,
    appointment_id: String(id),
    insurance_partner: animal.insuranceCompany?.name,
    ...(reason && { cancel_reason: reason }),
  })

/** What was open belonged to the appointment, so the owner starts again from the tabs. */
export const leaveCancelled = (screenKey: string, navigateOnCancel?: string) =>
  endScreen(screenKey, () => resetToHome(navigateOnCancel === 'Cases' ? 'Cases' : 'Home'))
