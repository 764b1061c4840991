/*
 * Tests the list of a pet's active cases inside real navigation and a store, with a fake service
 * behind them. One helper builds a case in a given status, opens it as a screen and returns the
 * requests that the service received. The tests then check the words for each status, when
 * recommended products appear, and when a running appointment is left out.
 */
import { screen, waitFor } from '@testing-library/react'
import type { Appointment } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { openScreens } from '~/packages/navigation/fixtures'
import {
  createMockAnimal,
  createServiceStore,
  fakeService,
  responseAppointmentDetails,
} from '~/packages/service-access/fixtures'
import type { ActiveAnimalCase } from '~/src/cases'
import { AnimalCasesList } from './animal-cases-list'

/**
 * The id must match the one in the address of the faked products request below.
 */
const journal = { id: 50 }
const products = [{ id: 1, name: 'Oat shampoo', imageUrl: '' }]

/**
 * Parts are laid over the default appointment, so a test names only what differs. One product is
 * recommended unless a caller passes another list.
 */
const show = (appointmentStatus: string, parts: Partial<Appointment> = {}, recommended = products) => {
  const vet = { displayName: 'Amara Okafor', avatarUrl: '' }
  const requests = fakeService({
    'GET /api/v2/journals/50/products': {
      data: { products: recommended, veterinarian: vet, bookingDate: '2026-12-20T12:00:00Z', cartUrl: '' },
    },
    '*': { data: responseAppointmentDetails },
  })
  const appointment = { ...responseAppointmentDetails, ...parts }
  const animalCase = { id: 5, displayName: 'Itchy ears', animalName: 'Bella', createdAt: '2026-12-14T12:00' }
  // The cast lets a test pass a status as any string, even one that the type doesn't know, and a
  // case with only the fields set above.
  const activeCase = { animalCase, appointment, appointmentStatus } as ActiveAnimalCase
  const animal = createMockAnimal({ appointments: [appointment] })
  const Home = () => <AnimalCasesList animal={animal} activeCases={[activeCase]} />
  openScreens([{ name: 'TabNavigator', component: Home }], ['TabNavigator'], createServiceStore())
  return requests
}

// The expected words are English, so the language must be set before the first case is drawn.
beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

// The last status is unknown to the application and must still give a card with its title and
// opening date.
test.each([
  ['upcoming', 'Video call', 'Booked', 'Remember to have Bella with you.'],
  ['unassigned', 'Case opened 14 Dec 2026', 'Waiting for call', 'Estimated waiting time', 'Remember to have Bella'],
  ['tickMedicationPending', 'Case opened 14 Dec 2026', 'Estimated waiting time', 'will be available soon'],
  ['preparingJournal', 'Your journal for the last appointment is in progress'],
  ['journalCompleted', 'Ingrid Lund shared the journal with you'],
  ['prescriptionReady', 'Your prescription is ready'],
  ['checkInNeeded', 'How is Bella doing? Your vet, Ingrid Lund,'],
  ['caseResolutionCheckInNeeded', 'How is Bella doing?'],
  ['followUp', 'Need to book a follow-up appointment?'],
  ['inventedLater', 'Case opened 14 Dec 2026'],
])('a case that is %s', (status, ...texts) => {
  show(status)
  // The query throws unless there is exactly one button, so this also checks that the case is
  // drawn once. No-break spaces count as whitespace here and become plain ones, which lets the
  // expected texts be typed normally.
  const told = screen.getByRole('button').textContent.replace(/\s/g, ' ') // dates don't break
  for (const text of ['Itchy ears', ...texts]) expect(told).toContain(text)
})

// The third entry of each row holds the arguments for show, and its type follows that function.
test.each<[string, 'shown' | 'hidden', Parameters<typeof show>]>([
  ['a new journal', 'shown', ['journalCompleted', { journal }]],
  ['a journal that was read', 'shown', ['followUp', { journal }]],
  ['a journal that recommends nothing', 'hidden', ['followUp', { journal }, []]],
  ['another state of the case', 'hidden', ['prescriptionReady', { journal }]],
])('products after %s are %s', async (_name, expected, given) => {
  const requests = show(...given)
  if (expected === 'shown') return expect(await screen.findByText('Oat shampoo')).toBeTruthy()
  // Only the row with a recommendation list of its own expects a request. Its list is empty, but
  // an empty array is truthy, so the count is 1. For 'prescriptionReady' the third argument is
  // missing, and the count is 0.
  await waitFor(() => expect(requests).toHaveLength(given[2] ? 1 : 0))
  // Lets the answer reach the screen first. Without this turn of the timer the products could be
  // missing merely because nothing had been drawn yet.
  await new Promise(resolve => setTimeout(resolve))
  expect(screen.queryByTestId('ProductRecommendations')).toBeNull()
})

test('a running video call is left to its own card, a chat goes on in its case', () => {
  const { booking, service } = responseAppointmentDetails
  // The appointment began a minute ago, so it counts as running whenever the test is run.
  const isRunning = { booking: booking && { ...booking, dateTime: new Date(Date.now() - 60_000).toISOString() } }
  show('preparingJournal', isRunning)
  expect(screen.queryByTestId('OpenCaseAnimal')).toBeNull()
  // The first screen is still mounted at this point. As it showed no case, the single match below
  // must come from the chat.
  show('preparingJournal', { ...isRunning, service: { ...service, channel: 'chat' } })
  expect(screen.getByTestId('OpenCaseAnimal')).toBeTruthy()
})
