/*
 * Runs the rating's steps against a faked service and real navigation, and reads the outcome from
 * the open routes and the requests made. It covers when the sheet may open, what is sent for the
 * reasons, and how the comment screen behaves after failures and late answers. Several tests
 * change the faked answers midway, or hold one back, to fix the order of events.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import i18n from '~/packages/localisation'
import { navigate } from '~/packages/navigation'
import { navigationRef, removeRoute } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { inAppReview } from '~/packages/platform/in-app-review'
import { userToken } from '~/packages/service-access'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { RatingComment } from './rating-comment'
import { BottomSheetRatingReasonScreen } from './rating-reason-screen'
import { useTriggerPostConsultation } from './use-trigger-post-consultation'

const params = { appointmentId: 42, petType: 'Dog', serviceType: 'Vet' }

beforeAll(() => i18n.changeLanguage('en_GB'))
// Without a token the flow rejects before it makes a request, and the tests that wait for one
// would time out.
beforeEach(() => userToken.set('secret'))
afterEach(() => jest.restoreAllMocks())

/**
 * Stands in for a screen at the end of a call: its text shows what the first query said, and a
 * press asks the service again.
 */
const EndOfCall = () => {
  const { openPostConsultation, shouldShowRatingModal } = useTriggerPostConsultation({ appointmentId: 42 })
  return <Text onPress={openPostConsultation}>{`is due: ${shouldShowRatingModal}`}</Text>
}

/**
 * The sheet and the country list are plain screens, there only so that navigation has somewhere to
 * go.
 */
const ends = [{ name: 'TabNavigator' as const, component: EndOfCall }, ...plainScreens('BottomSheet', 'CountryList')]
const isDue = { shouldShowRatingModal: true, animal: { animalType: { name: 'Dog' } }, service: { name: 'Vet' } }

test('the owner is asked for stars only when the service says so now, not when it said so before', async () => {
  const answers: Record<string, unknown> = { '*': { data: isDue } }
  const requests = fakeService(answers)
  openScreens(ends, ['TabNavigator'], createServiceStore())
  const end = await screen.findByText('is due: true')

  // The second request fails while the data of the first still says that the rating is due. Only
  // the check of isSuccess keeps the sheet closed here.
  answers['*'] = 422
  fireEvent.click(end)
  await waitFor(() => expect(requests).toHaveLength(2))
  // Leaves time after the request for a sheet that opens by mistake, as the routes would look
  // right if read at once.
  await act(() => new Promise(resolve => setTimeout(resolve, 10)))
  expect(openRoutes()).toEqual(['TabNavigator'])

  answers['*'] = { data: isDue }
  fireEvent.click(end)
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'BottomSheet']))
})

test('who goes on before the service has answered is not asked for stars elsewhere', async () => {
  const answers: Record<string, unknown> = { '*': { data: isDue } }
  const requests = fakeService(answers)
  openScreens(ends, ['TabNavigator'], createServiceStore())
  const end = await screen.findByText('is due: true')

  // The answer is held back until arrive is called, so that the owner can move on between the
  // request and its answer.
  let arrive = () => {}
  answers['*'] = new Promise<object>(resolve => (arrive = () => resolve({ data: isDue })))
  fireEvent.click(end)
  await waitFor(() => expect(requests).toHaveLength(2))
  // Takes the focus from the screen that asked. As followsOwner isn't set, the answer must then
  // open nothing.
  act(() => navigate('CountryList'))
  arrive()
  await act(() => new Promise(resolve => setTimeout(resolve, 10)))
  expect(openRoutes()).toEqual(['TabNavigator', 'CountryList'])
})

test('the reasons that the owner has touched are sent, those taken back as 0', async () => {
  const requests = fakeService({ '*': {} })
  openScreens(
    [
      ...plainScreens('TabNavigator'),
      // A page of a sheet, which has a stack of its own.
      { name: 'PostConsultationFeedbackReason' as 'RatingComment', component: BottomSheetRatingReasonScreen },
      ...plainScreens('PostConsultationThankYou' as 'TabNavigator'),
    ],
    [{ name: 'PostConsultationFeedbackReason' as 'RatingComment', params: { ...params, csatScore: 5 } }],
    createServiceStore(),
  )
  // With five stars the first two reasons are vet and advice, so this relies on their order in
  // RATING_REASONS.
  const [vet, advice] = screen.getAllByTestId('RatingReasonCheckbox')
  // The vet is ticked and taken back, which leaves { vet: false, advice: true }. The other three
  // reasons were never touched and must be missing from the request.
  for (const pressed of [vet, advice, vet]) fireEvent.click(pressed!)
  fireEvent.click(screen.getByTestId('ContinueButton'))
  await waitFor(() => expect(requests).toHaveLength(1))
  expect(await requests[0]?.json()).toEqual({ ratingReasons: { vet: 0, advice: 1 } })
})

// Each row holds the stars, the expected number of review requests, the first answer of the
// service and the dialog which that failure must open.
test.each([
  [4, 0, 500, 'Confirm'],
  [5, 1, 0, 'NetworkErrorDialog'],
] as const)(
  'after %i stars and a comment the shop asks %i times for a review',
  async (csatScore, times, failure, told) => {
    jest.spyOn(inAppReview, 'isAvailable').mockResolvedValue(true)
    const ask = jest.spyOn(inAppReview, 'request').mockResolvedValue()
    // Kept in a variable because the same entry is replaced below: the first press fails, the
    // second succeeds.
    const answers: Record<string, unknown> = { '*': failure }
    fakeService(answers)
    jest.spyOn(console, 'error').mockImplementation()
    openScreens(
      [{ name: 'RatingComment', component: RatingComment }, ...plainScreens('TabNavigator', 'Alert', told)],
      [{ name: 'RatingComment', params: { ...params, csatScore } }],
      createServiceStore(),
    )
    const input = screen.getByTestId<HTMLTextAreaElement>('FeedbackInput')
    fireEvent.change(input, { target: { value: 'Kind' } })
    fireEvent.click(screen.getByTestId('SubmitButton'))
    await waitFor(() => expect(openRoutes()).toEqual(['RatingComment', told]))
    // The failure must not cost the owner the text already written.
    expect(input.value).toBe('Kind')

    answers['*'] = {}
    // The dialog is the current route, so removing it brings the comment screen back to the top.
    act(() => removeRoute(navigationRef.getCurrentRoute()!.key)) // the owner has read it
    fireEvent.click(screen.getByTestId('SubmitButton'))
    // The comment screen was opened with nothing beneath it, so ending it falls back to the home
    // screen, and the alert lies on top.
    await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'Alert']))
    // The review is requested only after isAvailable has resolved, which may be later than the
    // change of routes.
    await waitFor(() => expect(ask).toHaveBeenCalledTimes(times))
  },
)

test('a comment that arrives late leads nobody away from what they have begun since', async () => {
  let arrive = () => {}
  const requests = fakeService({ '*': new Promise<object>(resolve => (arrive = () => resolve({}))) })
  openScreens(
    [{ name: 'RatingComment', component: RatingComment }, ...plainScreens('TabNavigator', 'CountryList', 'Alert')],
    ['TabNavigator', { name: 'RatingComment', params: { ...params, csatScore: 4 } }],
    createServiceStore(),
  )
  fireEvent.click(screen.getByTestId('SubmitButton'))
  await waitFor(() => expect(requests).toHaveLength(1))
  act(() => navigate('CountryList'))
  arrive()
  // The comment screen is gone from the middle of the stack, while the country list stays and the
  // alert comes on top of it.
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'CountryList', 'Alert']))
})
