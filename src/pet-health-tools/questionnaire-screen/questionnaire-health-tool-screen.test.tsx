/*
 * Runs the questionnaire screen against a fake service and real routes, from the welcome page to
 * the result. openTool sets up the answers, opens the screen above a tab route and returns a
 * reader for what was posted. The tests then click through as an owner would and check the
 * requests, the visible text or the routes that are left.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { navigate } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { userToken } from '~/packages/service-access'
import { createMockAnimal, createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { PetHealthToolsRoutes } from '../pet-health-tools-routes'

const animalId = 7
/**
 * Serves both ways: GET brings the questions and POST evaluates the answers.
 */
const TOOL = `/api/v2/animal-health/${animalId}/tools/body_condition`

/**
 * The slug doubles as the title, so a test can find a question or an option by the same word that
 * is sent.
 */
const aQuestion = (slug: string, type: string, ...options: string[]) => ({
  slug,
  title: slug,
  type,
  options: options.map(option => ({ slug: option, title: option })),
})
/**
 * One question of each type. The order matters, as slice(2) below keeps only "ribs".
 */
const questions = [
  aQuestion('how to', 'information_screen', 'look'),
  aQuestion('signs', 'multiple_choice', 'thin', 'tired'),
  aQuestion('ribs', 'single_choice', 'seen', 'felt'),
]

/**
 * The given answers are spread last and replace the defaults for the same request. Without
 * lastResult the screen starts with the welcome page.
 */
const openTool = (answers: Record<string, unknown> = {}, lastResult?: string) => {
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    [`GET /api/v2/animals/${animalId}`]: { data: createMockAnimal({ id: animalId, name: 'Biscuit' }) },
    [`GET ${TOOL}`]: { questions },
    [`POST ${TOOL}`]: { result: 'underweight' },
    ...answers,
  })
  const params = {
    animalId,
    tool: 'body_condition' as const,
    lastResult,
    lastPerformedAt: lastResult && '2026-03-07T12:00',
  }
  // The tab route lies underneath, so a closed check leaves exactly ['TabNavigator'].
  openScreens(
    [...PetHealthToolsRoutes, ...plainScreens('TabNavigator', 'WelcomeScreen')],
    ['TabNavigator', { name: 'QuestionnaireHealthToolScreen', params }],
    createServiceStore(),
  )
  return async () => {
    // Filtered at each call, so requests made after openTool returned are included. A body can be
    // read only once, hence the clone: waitFor may call this reader repeatedly.
    const sent = requests.filter(({ method }) => method === 'POST')
    return Promise.all(sent.map(async request => ((await request.clone().json()) as { answers: unknown }).answers))
  }
}

const goOn = async () => {
  // The button is disabled until the questions are there or an answer is chosen, and a click
  // before that would be lost.
  await waitFor(() => expect(screen.getByTestId('QuestionnaireFooterButton')).toHaveProperty('disabled', false))
  fireEvent.click(screen.getByTestId('QuestionnaireFooterButton'))
}
const isAsked = (slug: string) => screen.findByRole('heading', { name: slug })

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation()
  await userToken.set('secret')
  await i18n.changeLanguage('en_GB')
})
afterEach(() => jest.restoreAllMocks())

test('answers are sent once, as they were given last, and again after a failure', async () => {
  const readSent = openTool({ [`POST ${TOOL}`]: Response.json({}, { status: 422 }) })
  await goOn()
  await isAsked('how to')
  await goOn()
  await isAsked('signs')
  expect(screen.getByTestId('QuestionnaireFooterButton')).toHaveProperty('disabled', true)
  // Each click toggles: thin on, tired on, thin off, thin on. That leaves tired before thin, the
  // order expected in the request.
  for (const sign of ['thin', 'tired', 'thin', 'thin']) fireEvent.click(screen.getByRole('checkbox', { name: sign }))
  await goOn()
  await isAsked('ribs')

  fireEvent.click(screen.getByTestId('QuestionnaireHeaderBackButton'))
  await isAsked('signs')
  // Going back must not lose what was chosen.
  expect(screen.getByRole('checkbox', { name: 'thin' }).getAttribute('aria-checked')).toBe('true')
  await goOn()
  await isAsked('ribs')
  // A single choice has no button, because choosing an option already leads on.
  expect(screen.queryByTestId('QuestionnaireFooterButton')).toBeNull()
  fireEvent.click(screen.getByText('seen'))
  // A second tap right after the first must neither replace the answer nor send another request,
  // so "seen" is expected below.
  fireEvent.click(screen.getByText('felt'))

  fireEvent.click(await screen.findByTestId('EvaluationRetry'))
  // One request from finishing and one from the retry.
  await waitFor(async () => expect(await readSent()).toHaveLength(2))
  const [first, second] = await readSent()
  expect(first).toEqual([
    { question: 'how to', answer: 'information_screen_seen' },
    { question: 'signs', answer: ['tired', 'thin'] },
    { question: 'ribs', answer: 'seen' },
  ])
  expect(second).toEqual(first)
})

test('nobody has to wait for a result', async () => {
  // The promise never settles, which keeps the evaluation loading for the whole test.
  openTool({ [`GET ${TOOL}`]: { questions: questions.slice(2) }, [`POST ${TOOL}`]: new Promise(() => {}) })
  await goOn()
  fireEvent.click(await screen.findByText('seen'))
  expect(await screen.findByTestId('ResultViewLoadingSpinner')).toBeTruthy()
  fireEvent.click(screen.getByTestId('EvaluationClose'))
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
})

test.each([
  ['has no questions', { [`GET ${TOOL}`]: { questions: [] } }],
  ['is refused', { [`GET ${TOOL}`]: Response.json({}, { status: 422 }) }],
  ['is for a pet that is gone', { [`GET /api/v2/animals/${animalId}`]: Response.json({}, { status: 404 }) }],
])('a check that %s closes', async (_name, answers) => {
  openTool(answers)
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
})

test('a stored result opens at once', async () => {
  openTool({}, 'healthy_weight')
  expect(await screen.findByText(/Result from 7 March 2026/)).toBeTruthy()
  expect(screen.getAllByTestId('ResultCarouselCard')).toHaveLength(2)
  // Lets outstanding updates land inside act before the test ends.
  await act(() => Promise.resolve())
})

test('a link to the check leads on from its stored result', async () => {
  openTool({}, 'healthy_weight')
  await screen.findByText(/Result from 7 March 2026/)
  // Leaves lastResult out, which is what makes the screen start over.
  act(() => navigate('QuestionnaireHealthToolScreen', { animalId, tool: 'body_condition' }))
  expect(await screen.findByTestId('InitialViewTitle')).toBeTruthy()
  expect(screen.queryByTestId('ResultCarouselCard')).toBeNull()
})

test('a result that nobody can explain begins afresh', async () => {
  // A result name that has no cards, so the stored result can't be shown.
  openTool({}, 'enormous')
  expect(await screen.findByTestId('InitialViewTitle')).toBeTruthy()
})
