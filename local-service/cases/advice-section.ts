/*
 * Lets the clinic add notes, prescriptions, product recommendations and referrals to consultations
 * that have a journal. Each operation finds the appointment by the id sent from its row and passes
 * it to the matching function in the advice module, which does the storing. The list of operations
 * also supplies the buttons of the rows, so an operation added to it appears in each row by
 * itself.
 */
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { longField, numberField, operation, required, sent, type ClinicSection } from '../clinic/section'
import { wholeNumber } from '../fields'
import { notFound } from '../refusal'
import { addNote, prescribe, recommendProducts, referToClinic } from './advice'
import { MOST_PRODUCTS } from './products'

/**
 * Shared by all operations here, because the buttons send the appointment's id under this name.
 */
const ofConsultation = { appointmentId: required(sent(wholeNumber())) }

/**
 * Finds the appointment whether or not it has a journal. A missing journal is refused later, by
 * the advice functions.
 */
const findConsultation = (appointmentId: number) => {
  const appointment = appointments.find(({ id }) => id === appointmentId)
  if (!appointment) throw notFound('consultation')
  return appointment
}

const operations = [
  operation({
    name: 'journal-comment',
    label: 'Add note',
    isForRows: true,
    fields: {
      ...ofConsultation,
      comment: required(longField('Note', { value: 'The laboratory has found nothing. No further tests are needed.' })),
    },
    run: ({ appointmentId, comment }) => ({ eventId: addNote(findConsultation(appointmentId), comment).id }),
  }),
  operation({
    name: 'prescription',
    label: 'Prescribe',
    isForRows: true,
    fields: {
      ...ofConsultation,
      text: required(
        longField('Prescription', { value: 'Meloxicam 1.5 mg/ml, 10 ml.\nOnce a day with food, for five days.' }),
      ),
    },
    // The id returned belongs to the event in the case, not to the stored prescription.
    run: ({ appointmentId, text }) => ({ eventId: prescribe(findConsultation(appointmentId), text).id }),
  }),
  operation({
    name: 'product-recommendation',
    label: 'Recommend products',
    isForRows: true,
    fields: {
      ...ofConsultation,
      productCount: required({
        ...numberField('How many', { value: MOST_PRODUCTS }),
        read: wholeNumber(0, MOST_PRODUCTS),
      }),
    },
    // The count has been read as a whole number from 0 to MOST_PRODUCTS. The result is dropped
    // because it is an event the first time and the changed recommendation after that.
    run: ({ appointmentId, productCount }) => void recommendProducts(findConsultation(appointmentId), productCount),
  }),
  operation({
    name: 'clinic-referral',
    label: 'Refer to a clinic',
    isForRows: true,
    fields: ofConsultation,
    // Each use adds another referral, as no earlier one is looked for.
    run: ({ appointmentId }) => ({ eventId: referToClinic(findConsultation(appointmentId)).id }),
  }),
]

export const adviceSection: ClinicSection = {
  title: 'Written journals',
  hint: 'What the vet adds to a journal stands in the owner’s case.',
  operations,
  // Appointments without a journal get no row, since each button would be refused for them. The
  // table's last entries come first.
  rows: () =>
    appointments
      .filter(({ journal }) => journal !== null)
      .toReversed()
      .map(({ id, ownerId, animalId, journal }) => ({
        title: `${animals.find(animal => animal.id === animalId)?.name}`,
        detail: journal?.signedAt.slice(0, 16).replace('T', ' '),
        ownerId,
        buttons: operations.map(({ name }) => ({ operation: name, values: { appointmentId: id } })),
      })),
}
