/*
 * Shows the clinic the open cases of all owners and lets it resolve one. The rows and the
 * operation gather the cases anew through the same helper, so a resolved case is gone from both.
 */
import { animals } from '../animals/records'
import { operation, required, sent, type ClinicSection } from '../clinic/section'
import { wholeNumber } from '../fields'
import { owners } from '../owners'
import { notFound } from '../refusal'
import { listCases, resolveCase } from './records'

/**
 * The owner's id is added to each case, because resolving one needs it.
 */
const openCases = () =>
  owners.flatMap(({ user }) =>
    listCases(user.id)
      .filter(({ status }) => status === 'open')
      .map(found => ({ ...found, ownerId: user.id })),
  )

export const caseSection: ClinicSection = {
  title: 'Open cases',
  hint: 'The owner sees the change when the case is opened next.',
  operations: [
    operation({
      name: 'resolve-case',
      label: 'Resolve',
      isForRows: true,
      fields: { caseId: required(sent(wholeNumber())) },
      run: ({ caseId }) => {
        // The request brings just the case's id; the owner comes from the match. An already
        // resolved case is refused like an unknown one.
        const found = openCases().find(({ id }) => id === caseId)
        if (!found) throw notFound('open case')
        resolveCase({ ownerId: found.ownerId, caseId })
      },
    }),
  ],
  rows: () =>
    openCases().map(({ id, ownerId, appointments: [first], events }) => ({
      title: `${animals.find(animal => animal.id === first?.animalId)?.name}: ${first?.areaOfConcern ?? 'consultation'}`,
      detail: events.map(({ type }) => type.replaceAll('_', ' ')).join(', '),
      ownerId,
      buttons: [{ operation: 'resolve-case', values: { caseId: id } }],
    })),
}
