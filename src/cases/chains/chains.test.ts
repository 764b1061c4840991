import type { ChainResult } from '~/packages/navigation'
import { responseAppointmentDetails } from '~/packages/service-access/fixtures'
import type { ActiveAnimalCase } from '../case'
import { aCase, anEvent } from '../case-fixture'
import { CaseDetailsChain, openCaseEvent } from './case-details-chain'
import { CasesOverviewChain } from './cases-overview-chain'

const { animal, firstService: service, displayName: caseType } = aCase()
const pressed = (...event: Parameters<typeof anEvent>) => ({ caseEvent: anEvent(...event), animal, service, caseType })

test.each<[string, ReturnType<typeof pressed>, [string, object] | undefined]>([
  ['an appointment', pressed(1, 'appointment'), ['CaseAppointmentDetails', { appointmentId: 101 }]],
  [
    'a place in the queue',
    pressed(1, 'appointment_queue', { morphModel: { appointmentId: 9 } }),
    ['CaseAppointmentDetails', { appointmentId: 9 }],
  ],
  ['a place in the queue of nothing', pressed(1, 'appointment_queue'), undefined],
  ['a journal', pressed(1, 'journal'), ['CaseAppointmentJournal', { journalId: 101, caseType, animalName: 'Bella' }]],
  [
    'a note',
    pressed(1, 'journal_comment', { morphModel: { journalId: 9, comment: 'All is well.' } }),
    ['JournalComment', { journalId: 9, eventId: 1, comment: 'All is well.' }],
  ],
  ['an empty note', pressed(1, 'journal_comment', { morphModel: { journalId: 9, comment: '' } }), undefined],
  ['answers', pressed(1, 'triage'), ['CaseDescriptionAndMedia', { id: 101, triage: true }]],
  ['a description', pressed(1, 'appointment_media'), ['CaseDescriptionAndMedia', { id: 101, triage: false }]],
  ['products', pressed(1, 'product_recommendation'), ['CaseProductRecommendations', { journalId: 101 }]],
  ['a prescription', pressed(1, 'prescription'), ['CasePrescription', { prescriptionId: 101, eventId: 1 }]],
  ['a referral', pressed(1, 'clinic_referral'), undefined],
])('%s of a case opens its screen', (_name, selection, target) => {
  const [screen, params] = target ?? []
  expect(openCaseEvent(selection, 'chain')).toEqual(
    target ? { type: 'navigate', screen, params: expect.objectContaining(params as object) as unknown } : 'doNothing',
  )
})

test.each<[ActiveAnimalCase['appointmentStatus'], { id: number } | null, string]>([
  ['journalCompleted', { id: 50 }, 'CaseAppointmentJournal'],
  ['journalCompleted', null, 'CaseDetails'],
  ['unassigned', null, 'CaseAppointmentDetails'],
  ['tickMedicationPending', null, 'CaseAppointmentDetails'],
  ['upcoming', null, 'CaseDetails'],
])('an open case that is %s opens what is news in it', async (appointmentStatus, journal, screen) => {
  const appointment = { ...responseAppointmentDetails, journal }
  const activeCase = { animalCase: aCase(), appointment, appointmentStatus }
  expect(await CaseDetailsChain({ type: 'known-open-case', activeCase }).initial()).toMatchObject({ screen })
})

test('the list of cases leads to a case, and a case that a link opened within it to its events', async () => {
  const press = (input: unknown): Promise<ChainResult> | undefined =>
    CasesOverviewChain({ animalId: 7, name: 'Bella' }).chainlinks['animal-cases-overview']?.next(input)
  expect(await press(5)).toMatchObject({ name: 'CaseDetailsChain', props: { type: 'animal-case', caseId: 5 } })
  expect(await press(pressed(1, 'journal'))).toMatchObject({ screen: 'CaseAppointmentJournal' })
})
