import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { fakeService, type Answers } from '~/packages/service-access/fixtures'
import { getService, INITIAL_STATE } from '~/src/services'
import { createBookingStore } from '../booking-fixture'
import { getFallbackConcernArea } from '../booking-slice'
import { FallbackSelectConcernAreaScreen } from './fallback-select-concern-area-screen'

const QUESTIONS = 'GET /api/v2/appointments/triage/questions'
const SERVICE = 'GET /api/v2/service/5'
const ANSWER = 'PUT /api/v2/appointments/triage/12/answer'

const skin = { key: 'skin', text: 'Skin or ears', serviceId: 5, triage: 'vet' }
const question = { key: 'area', text: 'What does Bella need help with?', answers: [skin] }

const open = async (answers: Answers = {}) => {
  const given: Answers = {
    [QUESTIONS]: { questions: [question] },
    [SERVICE]: { data: { ...INITIAL_STATE.service, id: 5, key: 'behaviour' } },
    [ANSWER]: {},
    ...answers,
  }
  const requests = fakeService(given)
  const store = await createBookingStore()
  openScreens(
    [
      { name: 'FallbackSelectConcernAreaScreen', component: FallbackSelectConcernAreaScreen },
      { name: 'Confirm', component: Confirm },
      ...plainScreens('CaseInformation'),
    ],
    ['FallbackSelectConcernAreaScreen'],
    store,
  )
  const answered = () => requests.filter(({ method }) => method === 'PUT').map(({ url }) => new URL(url).search)
  return { answers: given, store, answered }
}

const press = async (testID: string) => fireEvent.click(await screen.findByTestId(testID))
const HERE = 'FallbackSelectConcernAreaScreen'

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

test('what the pet needs help with decides the service, and leads to the description', async () => {
  const { store, answered } = await open()
  await press('SelectableQuestionsOption-0')
  await waitFor(() => expect(openRoutes()).toEqual([HERE, 'CaseInformation']))
  expect(answered()).toEqual(['?appointmentId=12&answer_key=skin&question_key=area'])
  expect(getService(store.getState()).id).toBe(5)
  expect(getFallbackConcernArea(store.getState())).toMatchObject(skin)
})

test.each([
  ['whose service can’t be loaded', SERVICE, { data: { ...INITIAL_STATE.service, id: 5 } }],
  ['of which the service couldn’t be told', ANSWER, {}],
])('an area %s is not chosen, until it is pressed again', async (_name, request, answer) => {
  const { answers, store } = await open({ [request]: 422 })
  await press('SelectableQuestionsOption-0')
  await press('ConfirmDialogButton')
  expect(openRoutes()).toEqual([HERE])
  expect(getFallbackConcernArea(store.getState()).key).toBe('')
  expect(getService(store.getState()).id).toBe(1)
  answers[request] = answer
  await waitFor(async () => {
    await press('SelectableQuestionsOption-0')
    expect(openRoutes()).toEqual([HERE, 'CaseInformation'])
  })
})

test('areas that could not be loaded are asked for again', async () => {
  const { answers } = await open({ [QUESTIONS]: 422 })
  await press('ConfirmDialogButton')
  answers[QUESTIONS] = { questions: [question] }
  await press('SelectAreaOfConcernRetry')
  expect(await screen.findByText('Skin or ears')).toBeTruthy()
})
