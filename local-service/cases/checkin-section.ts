/*
 * Lets the clinic ask an owner how a pet is doing once a consultation has ended. The rows show
 * ended consultations, the latest end first, and their buttons send back the consultation's id and
 * the kind of question. The operation looks the consultation up again and passes it to
 * scheduleCheckin. What it stores there, and what the owner answers or rates, comes back into the
 * row through describe.
 */
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { choiceField, operation, required, sent, type ClinicSection } from '../clinic/section'
import { wholeNumber } from '../fields'
import { notFound } from '../refusal'
import { findCaseRating, listOpenCheckins, scheduleCheckin } from './checkin-records'

/**
 * Serves both as the choices that the operation accepts and as the buttons of a row, so an entry
 * added here shows up in both. The first of each pair has to be a CheckinType.
 */
const kinds = [
  ['veterinarian', 'After the vet'],
  ['resolution_check', 'Before the case is closed'],
  ['clinic', 'After a referral'],
] as const

const describe = (ownerId: number, appointmentId: number, caseId: number) => {
  const open = listOpenCheckins(ownerId).find(checkin => checkin.appointmentId === appointmentId)
  const { rating, comment } = findCaseRating(caseId) ?? {}
  // A part that is absent comes out as undefined, and the row drops it before joining. With an
  // open question and four stars but no comment, two parts remain.
  return [open && `${open.type} due ${open.dueAt.toISOString().slice(0, 10)}`, rating && `${rating} stars`, comment]
}

export const checkinSection: ClinicSection = {
  title: 'Check-ins',
  hint: 'The application asks when it opens or comes back, on screens where that disturbs nothing.',
  operations: [
    operation({
      name: 'check-in',
      label: 'Ask now',
      isForRows: true,
      fields: { appointmentId: required(sent(wholeNumber())), type: required(choiceField('What is asked', kinds)) },
      run: ({ appointmentId, type }) => {
        const appointment = appointments.find(({ id, status }) => id === appointmentId && status === 'ended')
        if (!appointment) throw notFound('past consultation')
        // Due at once. If a question is still open for this consultation, scheduleCheckin changes
        // its type and time and adds no second one.
        scheduleCheckin(appointment, type, new Date())
      },
    }),
  ],
  rows: () =>
    appointments
      .filter(({ status }) => status === 'ended')
      .sort((one, other) => Date.parse(other.endedAt ?? '') - Date.parse(one.endedAt ?? ''))
      .map(({ id, ownerId, animalId, caseId, endedAt }) => ({
        title: `${animals.find(animal => animal.id === animalId)?.name}`,
        detail: [endedAt?.slice(0, 10), ...describe(ownerId, id, caseId)].filter(Boolean).join(', '),
        ownerId,
        buttons: kinds.map(([type, label]) => ({ operation: 'check-in', label, values: { appointmentId: id, type } })),
      })),
}
