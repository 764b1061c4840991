import type { Service } from './service'

/** The next step of the booking: a queue where the service has one, else the choice of a time. */
export const bookingStepFor = ({ key, isQueueable }: Pick<Service, 'key' | 'isQueueable'>, queueEnabled: boolean) => {
  if (!isQueueable || !queueEnabled) return 'SelectSlot'
  return key === 'form_based_tick_prescription' ? 'RequestPrescriptionScreen' : 'ConnectWithOurVetTeamScreen'
}
