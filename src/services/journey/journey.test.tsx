import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { navigate, navigationRef } from '~/packages/navigation'
import { aChoice, aStep, BACK, book, expectRoutes, JOURNEY, NEXT, openJourney, press, START } from './journey-fixture'

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())

const typeAnswer = async (text: string) =>
  fireEvent.change((await screen.findAllByTestId('TriageFreeTextInputAnswer')).at(-1) as Element, {
    target: { value: text },
  })

const failure = (code: string) => Response.json({ code }, { status: 409 })

test('the first question stands alone; each later one lies above it, and going back shows the earlier answer', async () => {
  const { answers, sentTo } = await openJourney({ [START]: aStep('short_text'), [NEXT]: aStep('short_text') })
  book()
  await expectRoutes('FreeTextInputScreen')
  expect(screen.queryByTestId('QuestionScreenHeaderBackIcon')).toBeNull()
  await typeAnswer(' ')
  await press('FreeTextInputScreenSubmit')
  await expectRoutes('FreeTextInputScreen', 'FreeTextInputScreen')
  expect(await sentTo(NEXT)).toEqual([
    {
      appointment_id: 40,
      questionReference: 'short_text',
      answers: [{ reference: 'short_text', freeTextAnswer: ' ' }],
    },
  ])

  const history = { answers: [{ answerReference: 'short_text', answerText: 'Grass' }] }
  answers[BACK] = aStep('short_text', { history })
  await press('QuestionScreenHeaderBackIcon')
  await expectRoutes('FreeTextInputScreen')
  expect((await screen.findByTestId<HTMLInputElement>('TriageFreeTextInputAnswer')).value).toBe('Grass')
})

test.each([
  ['the next step back', 'QuestionScreenHeaderBackIcon'],
  ['an answer', 'NumericInputScreenSubmit'],
])('after a step back whose answer got lost, %s leads to the question that is asked', async (_name, testID) => {
  const { answers, sentTo } = await openJourney({ [START]: aStep('welcome_screen'), [NEXT]: aStep('short_text') })
  book()
  await press('TriageWelcomeScreenSubmit')
  await typeAnswer('Grass')
  answers[NEXT] = aStep('number')
  await press('FreeTextInputScreenSubmit')
  fireEvent.change(await screen.findByTestId('NumericInputScreenInput'), { target: { value: '2' } })

  answers[BACK] = 0
  await press('QuestionScreenHeaderBackIcon')
  await waitFor(async () => expect(await sentTo(BACK)).toHaveLength(1))
  answers[START] = aStep('short_text', { key: 'What did she eat?' })
  answers[BACK] = aStep('welcome_screen')
  await press(testID)
  await expectRoutes('TriageWelcomeScreen', 'FreeTextInputScreen')
  await screen.findByText('What did she eat?')
  expect(await sentTo(NEXT)).toHaveLength(2)
})

test('a recommendation that comes first lies above the services', async () => {
  await openJourney({ [START]: aStep('recommendation', { recommendation: { serviceId: 1 } }) })
  book()
  await expectRoutes('TabNavigator', 'ServiceDetailsScreen', 'RecommendationScreen')
})

test.each([
  ['without questions', failure('TRIAGE_VERSION_NOT_FOUND'), 'veterinary', 'CaseInformation'],
  ['with a step that is unknown here', aStep('hologram'), 'veterinary', 'CaseInformation'],
  ['of medicine', failure('TRIAGE_VERSION_NOT_FOUND'), 'prescription_drugs', 'WeightInformation'],
] as const)('a booking %s goes on with what every booking can ask', async (_name, start, serviceKey, next) => {
  await openJourney({ [START]: start }, { serviceKey })
  book()
  await expectRoutes('TabNavigator', 'ServiceDetailsScreen', next)
})

test.each([
  ['can’t be followed by another', failure('TRIAGE_NEXT_NOT_POSSIBLE'), ['FreeTextInputScreen', 'CaseInformation'], 1],
  ['finds no connection', 0, ['TabNavigator', 'NetworkErrorDialog'], 0],
  ['is refused', 422, ['FreeTextInputScreen', 'Confirm'], 0],
] as const)('an answer that %s', async (_name, next, routes, reports) => {
  const report = jest.spyOn(Sentry, 'captureException').mockReset()
  await openJourney({ [START]: aStep('short_text'), [NEXT]: next })
  book()
  await typeAnswer('Grass')
  await press('FreeTextInputScreenSubmit')
  await expectRoutes(...routes)
  expect(report).toHaveBeenCalledTimes(reports)
  if (routes[0] === 'FreeTextInputScreen')
    expect(screen.getByTestId<HTMLInputElement>('TriageFreeTextInputAnswer').value).toBe('Grass')
})

const checkpoints = ['welcome_screen', 'single_choice', 'short_text'].map(questionType => ({ questionType }))

test('an unfinished journey goes on above the questions that were answered', async () => {
  const { sentTo } = await openJourney({
    [JOURNEY]: { payload: { checkpoints } },
    [START]: aStep('number'),
    [BACK]: aStep('short_text', { key: 'What did she eat?' }),
  })
  book()
  await press('ResumeTriageDialogResumeButton')
  await expectRoutes('TriageWelcomeScreen', 'SingleChoiceScreen', 'FreeTextInputScreen', 'NumericInputScreen')
  expect(await sentTo(START)).toEqual([{ appointment_id: 40, resume: true }])
  await screen.findByTestId('NumericInputScreenInput')
  await press('QuestionScreenHeaderBackIcon')
  await expectRoutes('TriageWelcomeScreen', 'SingleChoiceScreen', 'FreeTextInputScreen')
  await screen.findByText('What did she eat?')
})

const text = { type: 'short_text', screen: 'FreeTextInputScreen', field: 'TriageFreeTextInputAnswer' } as const
const number = { type: 'number', screen: 'NumericInputScreen', field: 'NumericInputScreenInput' } as const
const corrected = { history: { answers: [{ answerReference: 'any', answerText: '3' }] } }

test.each([
  ['a text', text, {}, checkpoints],
  ['a corrected text', text, corrected, checkpoints],
  ['a corrected number', number, corrected, checkpoints],
  ['the answer to the first question', text, {}, []],
] as const)(
  'what was typed when the connection was lost is there again when the journey goes on: %s',
  async (_name, question, details, answered) => {
    const { answers } = await openJourney({ [START]: aStep(question.type), [NEXT]: 0 })
    const lastField = async () => (await screen.findAllByTestId<HTMLInputElement>(question.field)).at(-1)!
    book()
    fireEvent.change(await lastField(), { target: { value: '12' } })
    await press(`${question.screen}Submit`)
    await expectRoutes('TabNavigator', 'NetworkErrorDialog')

    act(() => navigationRef.resetRoot({ routes: [{ name: 'ServiceDetailsScreen' }] }))
    answers[JOURNEY] = { payload: { checkpoints: answered } }
    answers[START] = aStep(question.type, details)
    book()
    if (answered.length > 0) {
      await press('ResumeTriageDialogResumeButton')
      await expectRoutes('TriageWelcomeScreen', 'SingleChoiceScreen', 'FreeTextInputScreen', question.screen)
    } else await expectRoutes(question.screen)
    expect((await lastField()).value).toBe('12')
  },
)

test('an unfinished journey whose next step is unknown here goes on with what every booking can ask', async () => {
  await openJourney({ [JOURNEY]: { payload: { checkpoints } }, [START]: aStep('hologram') })
  book()
  await press('ResumeTriageDialogResumeButton')
  await expectRoutes('TriageWelcomeScreen', 'SingleChoiceScreen', 'FreeTextInputScreen', 'CaseInformation')
})

test('an answer that comes after the owner has closed the journey opens nothing', async () => {
  let arrive = (_answer: unknown) => {}
  await openJourney({
    [START]: aChoice('single_choice', 'Stomach', 'Skin'),
    [NEXT]: new Promise(resolve => (arrive = resolve)),
  })
  book()
  fireEvent.click(await screen.findByText('Skin'))
  await press('QuestionScreenHeaderCloseIcon')
  await expectRoutes('TabNavigator')
  arrive(aStep('number'))
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('TabNavigator'))
  await new Promise(resolve => setTimeout(resolve, 50))
  await expectRoutes('TabNavigator')
})

test('a question that comes late lies below what the owner has opened since', async () => {
  let arrive = (_answer: unknown) => {}
  await openJourney({ [START]: aStep('welcome_screen'), [NEXT]: new Promise(resolve => (arrive = resolve)) })
  book()
  await press('TriageWelcomeScreenSubmit')
  act(() => navigate('CaseInformation'))
  arrive(aStep('number'))
  await expectRoutes('TriageWelcomeScreen', 'NumericInputScreen', 'CaseInformation')
})
