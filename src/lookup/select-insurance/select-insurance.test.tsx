/*
 * Tests what becomes of an insured pet when its owner picks another insurer, both in the texts on
 * the screen and in the requests sent. `chooseAnother` queues answers for removing and adding,
 * opens the list, presses the new insurer and returns a function that reads the POST requests made
 * so far. The table goes through the outcomes of one try; the last test makes two tries in a row.
 */
import { fireEvent, screen } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm } from '~/packages/navigation'
import { openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { partnerLookupReducers } from '../animal-validation-slice'
import { SelectInsurance } from './select-insurance'

const ADD = 'POST /api/v2/partners/add-insurance'
const REMOVE = 'POST /api/v2/partners/remove-insurance'

/**
 * The two ids differ: partner 5 has the insurance id 1005, which is what the pet's
 * `insuranceCompany` refers to, while the requests carry `partnerId: 5`.
 */
const insurer = (id: number, name: string) => ({ id, insurance: { id: id + 1000, partner_id: id, name, logoUrl: '' } })
const insured = createMockAnimal({
  id: 7,
  insuranceCompany: { id: 1005, name: 'Heartland' },
  insurance: { policyNumber: 'HP-1', uuid: '' },
})

/** Has an insured pet linked to another insurer, and gives what was asked of the service for that. */
const chooseAnother = async (answers: Record<string, unknown[]>) => {
  // Each request takes the next answer from the queue of its path. With no queue, or an empty one,
  // the answer is `{}`, which counts as success.
  const answer = (path: string) => () => answers[path]?.shift() ?? {}
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/animals/7': { data: insured },
    'GET /api/v2/partners': { partners: [insurer(5, 'Heartland'), insurer(9, 'Heartwell')] },
    [REMOVE]: answer(REMOVE),
    [ADD]: answer(ADD),
  })
  openScreens(
    [
      { name: 'SelectInsurance', component: SelectInsurance },
      ...plainScreens('AnimalCreatedScreen'),
      { name: 'Confirm', component: Confirm },
    ],
    [{ name: 'SelectInsurance', params: { animalId: 7 } }],
    createServiceStore(partnerLookupReducers),
  )
  fireEvent.click(await screen.findByText('Heartwell'))
  // Reads the requests when it is called, not now, so a test can wait for the outcome first. Each
  // one is cloned because a body can be read only once.
  return async () =>
    Promise.all(
      requests
        .filter(({ method }) => method === 'POST')
        .map(async request => [new URL(request.url).pathname.split('/').at(-1), await request.clone().json()] as const),
    )
}

/**
 * The link that the pet starts with, and that a failed try has to ask for again.
 */
const former = { animalId: 7, partnerId: 5, policyNumber: 'HP-1' }
const refusal = () => Response.json({ message: 'We insure no beagles.' }, { status: 422 })

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

// With two refusals queued for adding, the first meets the new insurer and the second the return
// of the former one, so the pet is left with none. With a single refusal the queue is empty by the
// second request, and the former insurer is restored.
test.each<[string, Record<string, unknown[]>, string, object]>([
  ['accepted is the pet’s', {}, 'Insurance is added', { animalId: 7, partnerId: 9 }],
  ['refused leaves it the former one', { [ADD]: [refusal()] }, 'We insure no beagles.', former],
  ['refused, with the former one lost, is told so', { [ADD]: [refusal(), refusal()] }, 'Insurance Removed', former],
  [
    'chosen while the connection is lost may have taken the former one away',
    { [REMOVE]: [0], [ADD]: [0] },
    'Unable to validate policy',
    former,
  ],
  ['not asked leaves it the former one', { [REMOVE]: [refusal()] }, 'We insure no beagles.', former],
])('an insurer that is %s', async (_name, answers, told, lastLink) => {
  const sent = await chooseAnother(answers)
  await screen.findByText(told)
  const requests = await sent()
  expect(requests[0]).toEqual(['remove-insurance', { animalId: 7 }])
  expect(requests.at(-1)).toEqual(['add-insurance', lastLink])
})

test('a refusal that was read is not told again when the next insurer refuses too', async () => {
  // The first try uses up `refusal(), {}`: the new insurer refuses and the former one is restored.
  // The second try gets the other two, so both fail and the confirmation opens.
  await chooseAnother({ [ADD]: [refusal(), {}, refusal(), refusal()] })
  fireEvent.click(await screen.findByText('OK'))
  fireEvent.click(await screen.findByText('Heartwell'))
  await screen.findByText('Insurance Removed')
  // The error dialog is mounted together with the list, so the check for its absence would prove
  // nothing before the list is back.
  await screen.findByTestId('SelectInsuranceFlatList')
  expect(screen.queryByText('We insure no beagles.')).toBeNull()
})
