import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { operation, required, sent, type ClinicSection } from '../clinic/section'
import { wholeNumber } from '../fields'
import { tellChannel } from '../realtime/hub'
import { notFound } from '../refusal'

const minutesForEach = 7

export const queueSection: ClinicSection = {
  title: 'The vet team’s queue',
  hint: 'The owner sees the new place at once.',
  operations: [
    operation({
      name: 'move-up',
      label: 'Move up',
      isForRows: true,
      fields: { appointmentId: required(sent(wholeNumber())) },
      run: ({ appointmentId }) => {
        const queued = appointments.find(({ id, status }) => id === appointmentId && status === 'queued')
        if (!queued?.queueStatus) throw notFound('place in the queue')
        const placementInQueue = Math.max(0, queued.queueStatus.placementInQueue - 1)
        const estimatedWaitingTime = placementInQueue * minutesForEach
        queued.queueStatus = {
          ...queued.queueStatus,
          placementInQueue,
          ...(queued.queueStatus.unit === 'minutes' && {
            estimatedWaitingTime,
            estimatedWaitingTimeRange: { min: estimatedWaitingTime, max: estimatedWaitingTime + minutesForEach },
          }),
        }
        const { queueStatus } = queued
        return {
          queueStatus,
          reached: tellChannel(`private-app.animal.${queued.animalId}`, 'queue.status', { queueStatus }),
        }
      },
    }),
  ],
  rows: () =>
    appointments
      .filter(({ status }) => status === 'queued')
      .toReversed()
      .map(({ id, ownerId, animalId, queueStatus, description }) => ({
        title: `${animals.find(animal => animal.id === animalId)?.name}: place ${queueStatus?.placementInQueue}`,
        detail: description,
        ownerId,
        buttons: [{ operation: 'move-up', values: { appointmentId: id } }],
      })),
}
