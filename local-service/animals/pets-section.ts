import { addAppointment } from '../appointments/appointments'
import { numberField, operation, required, sent, textField, tickField, type ClinicSection } from '../clinic/section'
import { wholeNumber } from '../fields'
import { owners } from '../owners'
import { notFound } from '../refusal'
import { nextId } from '../tables'
import { vets } from '../vets'
import { animals } from './records'

const MINUTE_MS = 60_000

const pet = required(sent(wholeNumber()))

const findPet = (animalId: number) => {
  const found = animals.find(({ id, isDeleted }) => id === animalId && !isDeleted)
  const owner = owners.find(({ user }) => user.id === found?.ownerId)
  if (!found || !owner) throw notFound('pet')
  return { found, owner }
}

export const petsSection: ClinicSection = {
  title: 'Pets',
  hint: 'Owners see the change when they open the pet again.',
  operations: [
    operation({
      name: 'book',
      label: 'Book a vet',
      isForRows: true,
      fields: { animalId: pet, startsInMinutes: numberField('Minutes until the call', { value: 60 }) },
      run: ({ animalId, startsInMinutes = 60 }) => {
        const dateTime = new Date(Date.now() + startsInMinutes * MINUTE_MS).toISOString()
        const booking = { id: nextId(), dateTime, vet: vets[0]! }
        const { id } = addAppointment(findPet(animalId).owner, { animalId, serviceId: 1, status: 'booked', booking })
        return { appointmentId: id }
      },
    }),
    operation({
      name: 'insure',
      label: 'Insure',
      isForRows: true,
      fields: {
        animalId: pet,
        insurer: textField('Insurer', { value: 'Heartland Pets' }),
        policyNumber: textField('Policy number', { value: 'HP-204 881' }),
        hasActiveIntegration: tickField('The insurer is connected, and changes the number itself'),
      },
      run: ({ animalId, insurer = 'Heartland Pets', policyNumber, hasActiveIntegration = false }) => {
        const insuranceCompany = { id: nextId(), name: insurer, hasActiveIntegration }
        Object.assign(findPet(animalId).found, { insuranceCompany, policyNumber: policyNumber || null })
      },
    }),
  ],
  rows: () =>
    animals
      .filter(({ isDeleted }) => !isDeleted)
      .toReversed()
      .map(({ id, name, ownerId, insuranceCompany }) => ({
        title: name,
        detail: insuranceCompany?.name,
        ownerId,
        buttons: [
          { operation: 'book', values: { animalId: id } },
          { operation: 'insure', values: { animalId: id } },
        ],
      })),
}
