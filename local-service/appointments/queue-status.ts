/*
 * Builds the queue status from fixed figures that depend on the channel of the service; only
 * `slotDuration` comes from the appointment.
 */
import { findService } from '../services/records'
import type { Appointment, QueueStatus } from './records'

/** Where somebody stands who joins now. */
export const newQueueStatus = ({ serviceId, durationMinutes }: Pick<Appointment, 'serviceId' | 'durationMinutes'>) => {
  // An unknown service counts as a call: 20 minutes, in a range of 15 to 25.
  const isAnsweredInWriting = findService(serviceId)?.channel === 'form'
  const status: QueueStatus = {
    unit: isAnsweredInWriting ? 'business_days' : 'minutes',
    estimatedWaitingTime: isAnsweredInWriting ? 2 : 20,
    estimatedWaitingTimeRange: isAnsweredInWriting ? { min: 1, max: 2 } : { min: 15, max: 25 },
    placementInQueue: 3,
    slotDuration: durationMinutes,
  }
  return status
}
