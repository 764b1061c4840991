/*
 * Lets the clinic play the vet inside a video room: show a picture, write, type, and lose, regain
 * or break the connection. The operations change the room and signal the owner's pages through the
 * functions of `video-rooms`, while the state of the call is kept in step here. The rows come from
 * the rooms themselves, so an appointment appears once an owner's page is in its room.
 */
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { flag, wholeNumber } from '../fields'
import { longField, operation, required, sent, type ClinicSection } from '../clinic/section'
import { notFound } from '../refusal'
import { vetName } from '../vets'
import { findLastCall, startCall } from './records'
import { breakSession, listRooms, loseConnection, regainConnection, showPicture, signalOwner } from './video-rooms'

const appointmentId = required(sent(wholeNumber()))

/**
 * Checks for a booking but not for the status `booked`. The result is a shallow copy with the vet
 * added, so writing to its fields doesn't change the stored appointment.
 */
const findAppointment = (wanted: number) => {
  const appointment = appointments.find(({ id }) => id === wanted)
  if (!appointment?.booking) throw notFound('booked consultation')
  return { ...appointment, vet: appointment.booking.vet }
}

/** An owner may have joined by themselves. */
const findOrStartCall = (id: number) => {
  // Only a call that rings or is answered is reused. After a missed, ended or failed one, or with
  // none at all, a new call begins.
  const call = findLastCall({ id })
  return call?.state === 'answered' || call?.state === 'ringing' ? call : startCall(findAppointment(id))
}

/** Here a person is the vet in the video room. */
export const roomsSection: ClinicSection = {
  title: 'Video rooms',
  hint: 'Owners who wait for the vet, or talk to one.',
  operations: [
    operation({
      name: 'show-picture',
      label: 'Show a picture',
      isForRows: true,
      fields: { appointmentId },
      run: ({ appointmentId }, context) => {
        // Comes before the picture, so that when a new call is needed and the booking is missing,
        // the error leaves the room untouched.
        findOrStartCall(appointmentId).state = 'answered'
        showPicture(appointmentId, new URL('/pictures/vet-on-video.svg', context.req.url).href)
      },
    }),
    operation({
      name: 'vet-writes',
      label: 'Write',
      isForRows: true,
      fields: { appointmentId, message: required(longField('Message')) },
      run: ({ appointmentId, message }) => {
        // Throws without a booking, before anything is signalled.
        const { vet } = findAppointment(appointmentId)
        // The user id is the vet's id negated: vet 7 writes as -7.
        const said = { message, timestamp: new Date().toISOString(), displayName: vetName(vet), userId: -vet.id }
        // Empty data ends the typing sign before the message arrives.
        signalOwner(appointmentId, 'veterinary-is-typing', '')
        // The data is JSON within JSON, since the whole signal is serialized again when sent; the
        // receiver has to parse twice.
        signalOwner(appointmentId, 'veterinary-chat', JSON.stringify(said))
      },
    }),
    operation({
      name: 'vet-types',
      label: 'Type',
      isForRows: true,
      fields: { appointmentId, isTyping: sent(flag) },
      // The row's button sends no `isTyping`, so leaving it out means typing.
      run: ({ appointmentId, isTyping = true }) =>
        signalOwner(appointmentId, 'veterinary-is-typing', isTyping ? 'typing' : ''),
    }),
    operation({
      name: 'lose-connection',
      label: 'Lose the connection',
      isForRows: true,
      fields: { appointmentId },
      run: ({ appointmentId }) => loseConnection(appointmentId),
    }),
    operation({
      name: 'regain-connection',
      label: 'Regain the connection',
      isForRows: true,
      fields: { appointmentId },
      run: ({ appointmentId }) => regainConnection(appointmentId),
    }),
    operation({
      name: 'break-session',
      label: 'Let the call fail',
      isForRows: true,
      fields: { appointmentId },
      run: ({ appointmentId }) => {
        const reached = breakSession(appointmentId)
        const call = findLastCall({ id: appointmentId })
        // Breaking the session has already removed the room, so pages that close later can't turn
        // `failed` into `ended`. If no page was in the room, the call keeps its state.
        if (call && reached > 0) call.state = 'failed'
        return { reached }
      },
    }),
  ],
  rows: () =>
    listRooms().map(([id, { picture, isLost, ownerSaid, isOwnerTyping }]) => {
      const { animalId, ownerId } = findAppointment(id)
      // What is offered while the connection holds; a lost one leaves only `regain-connection`.
      // Showing a picture drops out once one is shown.
      const inTouch = [
        ...(picture ? [] : ['show-picture']),
        'vet-writes',
        'vet-types',
        'lose-connection',
        'break-session',
      ]
      return {
        title: `${animals.find(animal => animal.id === animalId)?.name}`,
        detail: [
          isLost ? 'connection lost' : picture ? 'sees the vet' : 'waits for the vet',
          ownerSaid && `“${ownerSaid}”`,
          isOwnerTyping && 'types',
        ]
          .filter(Boolean)
          .join(', '),
        ownerId,
        buttons: (isLost ? ['regain-connection'] : inTouch).map(name => ({
          operation: name,
          values: { appointmentId: id },
        })),
      }
    }),
}
