import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { goBack } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, journalResponse, type Answers } from '~/packages/service-access/fixtures'
import { CaseAppointmentJournal } from './case-appointment-journal'
import { JournalComment } from './journal-comment'

const JOURNAL = 'GET /api/v2/journals/50'
const READ = 'PUT /api/v2/journals/50/read'
const PDF = 'GET /api/v2/journals/50/download'
const INTERACTED = 'POST /api/v2/animal-cases/events/7/interacted'

const screens = [
  { name: 'CaseAppointmentJournal' as const, component: CaseAppointmentJournal },
  { name: 'JournalComment' as const, component: JournalComment },
  ...plainScreens('Confirm'),
]
const journalRoute = { name: 'CaseAppointmentJournal', params: { journalId: 50, caseType: 'A limp' } } as const

const open = (answers: Answers, route: Parameters<typeof openScreens>[1][number] = journalRoute) => {
  const requests = fakeService(answers)
  openScreens(screens, [route], createServiceStore())
  return () => requests.map(({ method, url }) => `${method} ${new URL(url).pathname}`)
}

const unread = { data: journalResponse }
const read = { data: { ...journalResponse, signedAt: '2022-12-08T12:00', event: { unread: false } } }

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

test('a journal is marked as read once, with a title also over what the vet left empty', async () => {
  const answers: Answers = { [JOURNAL]: { data: { ...journalResponse, anamnesis: null } }, [READ]: {} }
  answers[READ] = () => {
    answers[JOURNAL] = read
    return {}
  }
  const asked = open(answers)
  expect(await screen.findByText('History')).toBeTruthy()
  expect(screen.getByText('Rest for a week.')).toBeTruthy()
  await waitFor(() => expect(asked()).toEqual([JOURNAL, READ, JOURNAL]))
})

test('a journal that the service will not mark stays readable, and is not marked again and again', async () => {
  const asked = open({ [JOURNAL]: unread, [READ]: 422 })
  expect(await screen.findByText('Rest for a week.')).toBeTruthy()
  await waitFor(() => expect(asked()).toEqual([JOURNAL, READ, JOURNAL]))
  await screen.findByText('Rest for a week.')
  expect(asked()).toHaveLength(3)
})

test('a journal that can not be loaded is asked for again', async () => {
  const answers: Answers = { [JOURNAL]: 404 }
  open(answers)
  const retry = await screen.findByTestId('AppointmentJournalRetry')
  answers[JOURNAL] = read
  fireEvent.click(retry)
  expect(await screen.findByText('Rest for a week.')).toBeTruthy()
})

const pdf = () => new Response('%PDF', { headers: { 'Content-Type': 'application/pdf' } })

/** What the browser saves. */
const watchSaved = () => {
  const saved: HTMLAnchorElement[] = []
  jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    saved.push(this)
  })
  return saved
}

test('after a failure the PDF can be saved, once for two presses', async () => {
  const saved = watchSaved()
  const answers: Answers = { [JOURNAL]: read, [PDF]: 422 }
  open(answers)
  await screen.findByText('Rest for a week.')
  fireEvent.click(screen.getByTestId('SavePdfButton'))
  await waitFor(() => expect(openRoutes()).toEqual(['CaseAppointmentJournal', 'Confirm']))
  expect(saved).toEqual([])

  answers[PDF] = pdf()
  fireEvent.click(screen.getByTestId('SavePdfButton'))
  fireEvent.click(screen.getByTestId('SavePdfButton'))
  await waitFor(() => expect(saved).toHaveLength(1))
  expect(saved[0]?.download).toBe('Journal-2022-12-08.pdf')
  expect(saved[0]?.href).toBe(`data:application/pdf;base64,${btoa('%PDF')}`)
  await waitFor(() => expect(screen.queryByTestId('AppointmentJournalDownloading')).toBeNull())
  expect(saved).toHaveLength(1)
})

test('the PDF also comes to who has gone back meanwhile', async () => {
  const saved = watchSaved()
  let arrive = (_answer: Response) => {}
  fakeService({ [JOURNAL]: read, [PDF]: new Promise<Response>(resolve => (arrive = resolve)) })
  openScreens([...screens, ...plainScreens('TabNavigator')], ['TabNavigator', journalRoute], createServiceStore())
  await screen.findByText('Rest for a week.')
  fireEvent.click(screen.getByTestId('SavePdfButton'))
  await screen.findByTestId('AppointmentJournalDownloading')
  act(() => goBack())
  expect(openRoutes()).toEqual(['TabNavigator'])
  await act(() => new Promise(resolve => setTimeout(resolve, 10))) // what only the screen needed is given up by now
  arrive(pdf())
  await waitFor(() => expect(saved).toHaveLength(1))
  expect(openRoutes()).toEqual(['TabNavigator'])
})

test('a note is reported as read once its journal is there, and leaves the journal unread', async () => {
  const params = { journalId: 50, eventId: 7, comment: 'The tests found nothing.' }
  const asked = open({ [JOURNAL]: unread, '*': {} }, { name: 'JournalComment', params })
  expect(await screen.findByText('The tests found nothing.')).toBeTruthy()
  await waitFor(() => expect(asked()).toEqual([JOURNAL, INTERACTED]))
})
