/*
 * Gives the clinic two operations on appointments in the queue, one that moves an owner a place
 * forward and one that turns the appointment into a booking, with a row and both buttons for each
 * queued appointment. Both operations find the record through the same lookup and change it in
 * place, so the rows show the new state the next time they are read. Moving up also announces the
 * new place on the pet's channel.
 */
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { operation, required, sent, type ClinicSection } from '../clinic/section'
import { wholeNumber } from '../fields'
import { tellChannel } from '../realtime/hub'
import { notFound } from '../refusal'
import { nextId } from '../tables'
import { vets } from '../vets'

const minutesForEach = 7

const findQueued = (appointmentId: number) => {
  // The status is matched along with the id, so an appointment that has left the queue is refused
  // just like an unknown one.
  const queued = appointments.find(({ id, status }) => id === appointmentId && status === 'queued')
  if (!queued?.queueStatus) throw notFound('place in the queue')
  // Handed out separately because the type checker forgets outside this function that the status
  // is not null.
  return { queued, queueStatus: queued.queueStatus }
}

export const queueSection: ClinicSection = {
  title: 'The vet team’s queue',
  hint: 'The owner sees the new place at once. Whom a vet takes on can be called, and gets a journal.',
  operations: [
    operation({
      name: 'move-up',
      label: 'Move up',
      isForRows: true,
      fields: { appointmentId: required(sent(wholeNumber())) },
      run: ({ appointmentId }) => {
        const { queued, queueStatus: before } = findQueued(appointmentId)
        // Place 0 is the front: 3 becomes 2, and 0 stays 0.
        const placementInQueue = Math.max(0, before.placementInQueue - 1)
        const estimatedWaitingTime = placementInQueue * minutesForEach
        // At place 2 the wait is 14 minutes and its range 14 to 21. For another unit the spread of
        // false adds nothing, so the earlier estimate stays and the place alone changes.
        const queueStatus = {
          ...before,
          placementInQueue,
          ...(before.unit === 'minutes' && {
            estimatedWaitingTime,
            estimatedWaitingTimeRange: { min: estimatedWaitingTime, max: estimatedWaitingTime + minutesForEach },
          }),
        }
        queued.queueStatus = queueStatus
        return {
          queueStatus,
          reached: tellChannel(`private-app.animal.${queued.animalId}`, 'queue.status', { queueStatus }),
        }
      },
    }),
    operation({
      name: 'take-on',
      label: 'Take on',
      isForRows: true,
      fields: { appointmentId: required(sent(wholeNumber())) },
      run: ({ appointmentId }) => {
        const booking = { id: nextId(), dateTime: new Date().toISOString(), vet: vets[0] }
        // The three fields change together, so that a booked appointment no longer carries a place
        // in the queue.
        Object.assign(findQueued(appointmentId).queued, { status: 'booked', booking, queueStatus: null })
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
        buttons: ['move-up', 'take-on'].map(operation => ({ operation, values: { appointmentId: id } })),
      })),
}
