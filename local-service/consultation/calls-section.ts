/*
 * Lets the clinic start an appointment early, ring its owner and hang up. Calling adds a call
 * record and then sends the push message; hanging up settles that record, takes the vet's picture
 * away and, if nobody had answered, tells the phone to stop. The rows read the same records
 * afresh, so the state of the last call decides which button an appointment shows.
 */
import { setTimeout as sleep } from 'node:timers/promises'
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { operation, required, sent, type ClinicSection } from '../clinic/section'
import { wholeNumber } from '../fields'
import { tellChannel } from '../realtime/hub'
import { notFound, Refusal } from '../refusal'
import { ring } from './call-push'
import { findLastCall, startCall } from './records'
import { showPicture } from './video-rooms'

const forAppointment = { appointmentId: required(sent(wholeNumber())) }

/**
 * Gives the booking itself and not a copy, so what `begin-now` writes to it changes the stored
 * appointment.
 */
const findBooked = (appointmentId: number) => {
  const appointment = appointments.find(({ id, status }) => id === appointmentId && status === 'booked')
  if (!appointment?.booking) throw notFound('booked consultation')
  return { appointment, booking: appointment.booking }
}

/**
 * No call yet means an undefined state, which counts as not under way.
 */
const isUnderWay = (state?: string) => state === 'ringing' || state === 'answered'

/** A phone that has only just begun to ring may not listen yet. */
const silencePhones = async (appointmentId: number) => {
  // Tries up to 50 times, 100 ms apart, so it gives up after about five seconds and reports 0.
  for (let tries = 0; tries < 50; tries++) {
    const reached = tellChannel(`private-appointment.${appointmentId}`, 'new.video-call-event', { event: 'Hangup' })
    if (reached > 0) return reached
    await sleep(100)
  }
  return 0
}

/** Here a person is the vet whom the owner waits for. */
export const callsSection: ClinicSection = {
  title: 'Video calls',
  hint: 'The call rings where the owner is signed in.',
  operations: [
    operation({
      name: 'begin-now',
      label: 'Begin now',
      isForRows: true,
      fields: forAppointment,
      // `void` drops the value of the assignment, so the operation returns nothing.
      run: ({ appointmentId }) => void (findBooked(appointmentId).booking.dateTime = new Date().toISOString()),
    }),
    operation({
      name: 'call',
      label: 'Call',
      isForRows: true,
      fields: forAppointment,
      run: async ({ appointmentId }, context) => {
        const { appointment, booking } = findBooked(appointmentId)
        // The call is stored as ringing before the push goes out, so its uuid is known to the
        // message and a quick answer finds the record.
        const { uuid } = startCall(appointment)
        return { uuid, reached: await ring(uuid, appointment, booking.vet, context) }
      },
    }),
    operation({
      name: 'hang-up',
      label: 'Hang up',
      isForRows: true,
      fields: forAppointment,
      run: async ({ appointmentId }) => {
        const call = findLastCall({ id: appointmentId })
        if (!call || !isUnderWay(call.state)) throw new Refusal(409, 'NO_CALL', 'There is no call to end.')
        // Read before the state is overwritten, because the last step still depends on it.
        const rings = call.state === 'ringing'
        call.state = rings ? 'missed' : 'ended'
        showPicture(appointmentId, null)
        // An answered call needs no `Hangup` event here: clearing the picture has already told the
        // pages in the room.
        if (rings) return { reached: await silencePhones(appointmentId) }
      },
    }),
  ],
  rows: () =>
    appointments
      .filter(({ status }) => status === 'booked')
      .toReversed()
      .map(({ id, ownerId, animalId, booking }) => {
        const state = findLastCall({ id })?.state
        // Cuts to the minute: `2030-05-01T09:30:00.000Z` becomes `2030-05-01 09:30`.
        const time = booking?.dateTime.slice(0, 16).replace('T', ' ')
        const isAhead = booking !== null && new Date(booking.dateTime) > new Date()
        // `begin-now` shows only while the start lies ahead; beside it stands either `hang-up` or
        // `call`, not both.
        const operations = [...(isAhead ? ['begin-now'] : []), isUnderWay(state) ? 'hang-up' : 'call']
        return {
          title: `${animals.find(animal => animal.id === animalId)?.name}`,
          detail: [time, state].filter(Boolean).join(', '),
          ownerId,
          buttons: operations.map(name => ({ operation: name, values: { appointmentId: id } })),
        }
      }),
}
