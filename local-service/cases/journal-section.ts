/*
 * Lets the clinic write the journal of a booked consultation, which also ends it. The rows offer
 * the booked consultations, and the button of a row brings the appointment's id to the operation.
 * Writing moves the appointment from booked to ended in place, so its row disappears and the
 * check-in section can list it instead.
 */
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { longField, operation, required, sent, type ClinicSection } from '../clinic/section'
import { text, wholeNumber } from '../fields'
import { notFound } from '../refusal'
import { nextId } from '../tables'

/** The vet types plain text, and owners read HTML. */
const toHtml = (typed: string) =>
  `<p>${typed.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('\n', '<br>')}</p>`

export const journalSection: ClinicSection = {
  title: 'Booked consultations',
  hint: 'A written journal ends the consultation.',
  operations: [
    operation({
      name: 'journal',
      label: 'Write journal',
      isForRows: true,
      fields: {
        appointmentId: required(sent(wholeNumber())),
        anamnesis: longField('History', { value: 'Has been sick three times since midnight.' }),
        currentStatus: longField('Current status', { value: 'Bright and alert.' }),
        diagnosis: longField('Assessment', { value: 'An upset stomach.' }),
        treatment: longField('Treatment', { value: 'Small meals of boiled chicken and rice for three days.' }),
        prescription: sent(text(5000)),
      },
      // The treatment is taken out of the rest because it is turned into HTML before it is stored;
      // left out of the request, it becomes an empty paragraph.
      run: ({ appointmentId, treatment = '', ...written }) => {
        const appointment = appointments.find(({ id, status }) => id === appointmentId && status === 'booked')
        // Asking for the booked status also prevents a second journal, as the first one has
        // already ended the consultation.
        if (!appointment?.booking) throw notFound('booked consultation')
        // One moment serves as both the signing and the end, so the two cannot differ.
        const signedAt = new Date().toISOString()
        // Defaults for the texts, spread before what was written so that the written ones win. No
        // field asks for a recommendation, so that one stays empty.
        const empty = { anamnesis: '', currentStatus: '', diagnosis: '', recommendation: '', prescription: '' }
        const { vet } = appointment.booking
        const journal = {
          id: nextId(),
          vet,
          signedAt,
          isUnread: true,
          ...empty,
          ...written,
          treatment: toHtml(treatment),
        }
        // Changes the record itself, which other lists read too. The journal event put here is
        // what the read route in journals later takes away.
        Object.assign(appointment, { status: 'ended', endedAt: signedAt, events: ['journal'], journal })
        return { journalId: journal.id }
      },
    }),
  ],
  rows: () =>
    appointments
      .filter(({ status }) => status === 'booked')
      .toReversed()
      .map(({ id, ownerId, animalId, booking }) => ({
        title: `${animals.find(animal => animal.id === animalId)?.name}`,
        detail: booking?.dateTime.slice(0, 16).replace('T', ' '),
        ownerId,
        buttons: [{ operation: 'journal', values: { appointmentId: id } }],
      })),
}
