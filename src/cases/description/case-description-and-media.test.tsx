/*
 * Tests the description screen in both of its forms, a triage journey and a plain appointment,
 * against a faked service. The helper open sets the service's answers first and then opens the
 * screen with a new store. The media container is replaced by a mock that draws nothing and
 * records its props.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openScreens } from '~/packages/navigation/fixtures'
import {
  createServiceStore,
  fakeService,
  responseAppointmentDetails,
  type Answers,
} from '~/packages/service-access/fixtures'
import { CaseDescriptionAndMedia } from './case-description-and-media'

/**
 * Jest hoists jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with mock.
 */
const mockMediaOf = jest.fn()
jest.mock('~/src/services', () => ({
  ...jest.requireActual<object>('~/src/services'),
  MediaUploadContainer: (props: object) => {
    mockMediaOf(props)
    return null
  },
}))

const JOURNEY = 'GET /api/v2/triage/journey/9'
const APPOINTMENT = 'GET /api/v2/appointments/217'

const open = (answers: Answers, params: { id: number; triage?: boolean }) => {
  fakeService(answers)
  openScreens(
    [{ name: 'CaseDescriptionAndMedia', component: CaseDescriptionAndMedia }],
    [{ name: 'CaseDescriptionAndMedia', params }],
    createServiceStore(),
  )
}

/**
 * The text doubles as the reference, and references are keys in the rendered list, so the texts of
 * one journey must differ.
 */
const checkpoint = (questionType: string, questionText: string, ...answers: string[]) => ({
  questionType,
  questionReference: questionText,
  questionText,
  answers: answers.map(answerText => ({ answerReference: answerText, answerText })),
})

const checkpoints = [
  checkpoint('multiple_choice', 'What do you see?', 'Warm', 'Swollen'),
  checkpoint('image_upload', 'Show us', 'paw.jpg'),
  checkpoint('long_text', 'Anything else?'),
]

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

// 'Show us' and 'paw.jpg' are missing from the expected text because image questions are filtered
// out. A journey without a payload shows no text, yet still its photos.
test.each([
  ['answers', { payload: { checkpoints } }, 'What do you see?WarmSwollenAnything else?'],
  ['none', {}, ''],
])('a journey shows its questions with their %s, and the photos of its appointment', async (_name, journey, text) => {
  open({ [JOURNEY]: { appointment_id: 217, ...journey } }, { id: 9, triage: true })
  await waitFor(() => expect(mockMediaOf).toHaveBeenCalledWith({ appointmentId: 217 }))
  expect(screen.getByTestId('DescriptionAndMedia').textContent).toBe(text)
})

test('what can not be loaded is asked for again', async () => {
  const answers: Answers = { [APPOINTMENT]: 404 }
  open(answers, { id: 217 })
  const retry = await screen.findByTestId('DescriptionAndMediaRetry')
  // The same object is changed after the screen has opened, so the retry gets the appointment
  // where the first request got a 404.
  answers[APPOINTMENT] = { data: responseAppointmentDetails }
  fireEvent.click(retry)
  expect(await screen.findByText('Limping since this morning.')).toBeTruthy()
})
