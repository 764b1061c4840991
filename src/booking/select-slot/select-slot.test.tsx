/*
 * Opens the slot screen on a fake service and checks which routes are open, what is on the screen
 * and which requests went out. Most tests call open with answers keyed by method and path, press
 * elements by their test ID, and count requests through sentTo. Some change an answer midway by
 * writing into the returned answers. Prices and languages are tested at the end by calling their
 * functions directly, without a screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n, { getFormattedXDaysLater } from '~/packages/localisation'
import { goBack, navigate } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { setAppointment } from '~/src/services'
import { aSlot, aSlotPrice, createBookingStore } from '../booking-fixture'
import { bookingFound, bookingRequested } from '../booking-slice'
import { slotAmount } from './slot-price'
import { SelectSlotScreen } from './select-slot-screen'
import { spokenLanguages } from './spoken-languages'

const SLOTS = 'GET /api/v2/slots'
const PRICE = 'GET /api/v2/payments/price'
const HOLD = 'POST /api/v2/appointments/12/reservation'
const LIST = 'GET /api/v2/appointments'
const RELEASE = 'DELETE /api/v2/appointments/12/reservation'

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => {
  jest.spyOn(Animation.prototype, 'cancel').mockImplementation() // which this DOM reports as an error
})
afterEach(() => jest.restoreAllMocks())

/** At the end of the day, that many days from now. */
const slotIn = (days: number, id = String(days + 1)) =>
  aSlot({ id, dateTime: new Date(`${getFormattedXDaysLater(days)}T23:59:30`).toISOString() })

/** A service whose vets have these times. */
const timesOf =
  (...slots: ReturnType<typeof aSlot>[]) =>
  ({ url }: Request) => {
    // Strings from toISOString have one shape, so comparing them as text orders them as times, and
    // both ends count as inside. Without a vetId the times of every vet pass.
    const { searchParams } = new URL(url)
    const { fromDateTime = '', toDateTime = '', vetId } = Object.fromEntries(searchParams)
    return {
      data: slots.filter(
        ({ dateTime, veterinarian }) =>
          dateTime >= fromDateTime && dateTime <= toDateTime && (!vetId || vetId === String(veterinarian.id)),
      ),
    }
  }

const open = async (answers: Answers, previousVet?: { id: number; active: boolean }) => {
  // The test's own answers are spread last and so replace these defaults. This same object goes to
  // the fake service and back to the test, which is how a later write to it changes the next
  // reply.
  const given: Answers = {
    'GET /api/v2/user': { data: mockUser },
    [PRICE]: aSlotPrice(),
    [HOLD]: { data: { slot: { length: 15 } } },
    [LIST]: { data: [] },
    ...answers,
  }
  const requests = fakeService(given)
  const store = await createBookingStore()
  // Set before the screens open, so their first render already finds the previous vet and
  // appointment 12, the id in the paths of HOLD and RELEASE.
  store.dispatch(setAppointment({ id: 12, previousVet }))
  openScreens(
    [
      { name: 'SelectSlot', component: SelectSlotScreen },
      ...plainScreens('TabNavigator', 'BookingDetails', 'PreparationInstructionsScreen'),
    ],
    ['TabNavigator', 'SelectSlot'],
    store,
  )
  // Gives the query parameters of each request to that method and path, in the order of sending,
  // so the length is the number of calls. A parameter that was not sent reads as undefined.
  const sentTo = (request: string) =>
    requests
      .filter(({ method, url }) => `${method} ${new URL(url).pathname}` === request)
      .map(({ url }) => Object.fromEntries(new URL(url).searchParams))
  return { answers: given, store, sentTo }
}

const press = async (testID: string) => fireEvent.click(await screen.findByTestId(testID))
const expectRoutes = (...names: string[]) => waitFor(() => expect(openRoutes()).toEqual(names))

test('a time is held once, however often it is pressed, and let go when the owner goes back', async () => {
  const { store, sentTo } = await open({ [SLOTS]: timesOf(slotIn(0, '71'), slotIn(0, '72')) })
  // Row 1 is slot 72 and row 0 is slot 71. The second press comes after a hold was begun and must
  // not start another, so a single HOLD goes out, with 72.
  await press('SlotListItem-1')
  await press('SlotListItem-0')
  await expectRoutes('TabNavigator', 'SelectSlot', 'BookingDetails')
  expect(sentTo(HOLD)).toEqual([{ appointmentId: '12', reservationId: '72' }])
  // The slot in the store is the listed one with the length of 15 that the answer to HOLD brought.
  expect(store.getState().booking.slot).toEqual({ ...slotIn(0, '72'), length: 15 })
  expect(sentTo(SLOTS)).toHaveLength(1)
  await waitFor(() => expect(sentTo(PRICE)).toHaveLength(2))

  // Going back from the details keeps the time held, so the owner can return to them. It is let go
  // when SelectSlot is left as well.
  act(() => goBack())
  await expectRoutes('TabNavigator', 'SelectSlot')
  expect(sentTo(RELEASE)).toHaveLength(0)
  act(() => goBack())
  await waitFor(() => expect(sentTo(RELEASE)).toHaveLength(1))
})

test('a time that was booked is never let go', async () => {
  const { store, sentTo } = await open({ [SLOTS]: timesOf(slotIn(0)) })
  await screen.findByTestId('SlotListItem-0')
  // The store is told directly that 12 is booked, with no hold or payment before it, so this state
  // alone has to prevent the release.
  store.dispatch(bookingFound(12))
  act(() => goBack())
  await expectRoutes('TabNavigator')
  expect(sentTo(RELEASE)).toHaveLength(0)
})

/**
 * An answer of LIST that contains appointment 12, which is enough for it to count as booked, even
 * though its booking is null.
 */
const booked = { data: [{ id: 12, booking: null }] }

test('who has paid, though the news got lost, is led on by the next time that they choose', async () => {
  // HOLD refuses with 409 while LIST shows 12 as booked. The refusal then comes from the owner's
  // own booking, so the screen goes on to the preparation instructions and doesn't say that the
  // time is taken.
  const { sentTo } = await open({ [SLOTS]: timesOf(slotIn(0)), [HOLD]: 409, [LIST]: booked })
  await press('SlotListItem-0')
  await expectRoutes('TabNavigator', 'SelectSlot', 'PreparationInstructionsScreen')
  expect(screen.queryByTestId('SelectAnotherSlotDialog')).toBeNull()
  expect(sentTo(RELEASE)).toHaveLength(0)
})

test.each([
  ['booked', booked, 0],
  ['not booked', { data: [] }, 1],
])('a time whose payment was begun, and that is %s, when the owner leaves', async (_name, list, releases) => {
  const { sentTo, store } = await open({ [SLOTS]: timesOf(slotIn(0)), [LIST]: list })
  await screen.findByTestId('SlotListItem-0')
  // From here on it is open whether the payment went through. Leaving therefore asks LIST once,
  // and the answer decides: with 12 in it nothing is released, with an empty list one RELEASE
  // follows.
  store.dispatch(bookingRequested(12))
  act(() => goBack())
  await waitFor(() => expect(sentTo(LIST)).toHaveLength(1))
  // Gives a RELEASE that must not come the time to be sent. Without this wait the count of 0 could
  // pass merely because it was read too early.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(sentTo(RELEASE)).toHaveLength(releases)
})

test.each([
  ['whether the first is booked', LIST, { data: [] }, 0],
  ['holding the first', HOLD, { data: { slot: { length: 15 } } }, 1],
])('the time that is chosen next is kept, though %s takes long', async (_name, request, answer, releases) => {
  // The promise serves as the answer to one request and stays open until giveAnswer is called, so
  // the test decides when the reply arrives. The executor runs at once, so giveAnswer is the real
  // one before the first press.
  let giveAnswer = () => {}
  const late = new Promise(resolve => (giveAnswer = () => resolve(answer)))
  const { answers, store, sentTo } = await open({ [SLOTS]: timesOf(slotIn(0, '71'), slotIn(0, '72')), [request]: late })
  await press('SlotListItem-0')
  await waitFor(() => expect(sentTo(HOLD)).toHaveLength(1))
  // In the LIST case the first hold has its answer, and it is the question on leaving that hangs.
  // In the HOLD case the owner leaves while the first hold is still unanswered.
  if (request === LIST) store.dispatch(bookingRequested(12))
  act(() => navigate('TabNavigator'))
  // Holds from now on are answered at once. The first one, if it hangs, still waits for its
  // promise.
  answers[HOLD] = { data: { slot: { length: 15 } } }
  act(() => navigate('SelectSlot'))
  await press('SlotListItem-1')
  // The late hold is answered here, after the second press. The late list is answered only once
  // the details are open, when "not booked" must no longer release anything. For the hold the
  // second call below does nothing, as a promise settles once.
  if (request === HOLD) giveAnswer()
  await expectRoutes('TabNavigator', 'SelectSlot', 'BookingDetails')
  giveAnswer()
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  // Both cases send two holds. The LIST case ends without a release, the HOLD case with exactly
  // one.
  expect([sentTo(HOLD).length, sentTo(RELEASE).length]).toEqual([2, releases])
})

test.each([
  ['is gone', 409, 'SelectAnotherSlotDialog'],
  ['could not be asked for', 500, undefined],
])('a time that %s leaves the list as it is', async (_name, status, dialog) => {
  const { answers, sentTo } = await open({ [SLOTS]: timesOf(slotIn(0)), [HOLD]: status })
  await press('SlotListItem-0')
  // A 409 is known to be dealt with when its dialog appears. A 500 brings up no such dialog, so
  // there the test waits for the request itself.
  if (dialog) await screen.findByTestId(dialog)
  else await waitFor(() => expect(sentTo(HOLD)).toHaveLength(1))
  expect(screen.queryByTestId('SelectAnotherSlotDialog') !== null).toBe(!!dialog)
  if (dialog) await press('GotItButton')
  answers[HOLD] = { data: { slot: { length: 15 } } }
  // The press is repeated until the details open, because one that comes while the failed attempt
  // is still finishing may be ignored.
  await waitFor(async () => {
    await press('SlotListItem-0')
    expect(openRoutes()).toContain('BookingDetails')
  })
})

// The numbers are the pill pressed before midnight and the day that must be chosen afterwards,
// both counted from the old today.
test.each([
  ['tomorrow stays chosen, as today', 1, 1],
  ['today gives way to the new one', 0, 1],
  ['any other day stays chosen', 3, 3],
])('after midnight %s', async (_name, chosen, day) => {
  // Starts ten seconds before midnight, local time. The steps below add 0.5 + 0.5 + 11 = 12
  // seconds, so the checks run at 00:00:02 on the 13th.
  jest.useFakeTimers({ now: new Date('2026-03-12T23:59:50'), doNotFake: ['queueMicrotask'] })
  const passSeconds = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  const chosenPill = () => screen.getByTestId(/^label-.*-active$/).textContent
  const { sentTo } = await open({ [SLOTS]: timesOf(slotIn(0), slotIn(1), slotIn(2), slotIn(3)) })
  // Worked out before midnight, while days still count from the 12th: day 3 is the 15th.
  // Afterwards that date has moved to pill 2, hence the day - 1 below.
  const wanted = getFormattedXDaysLater(day)
  await passSeconds(0.5)
  fireEvent.click(screen.getAllByTestId(/^label-/)[chosen]!)
  await passSeconds(0.5)
  await passSeconds(11)
  expect(chosenPill()).toBe(day === 1 ? 'Today' : screen.getAllByTestId(/^label-/)[day - 1]!.textContent)
  expect(sentTo(SLOTS).at(-1)?.toDateTime).toBe(new Date(`${wanted}T23:59:59`).toISOString())
  jest.useRealTimers()
})

test('without a time today the search goes on to the first day that has one', async () => {
  const { sentTo } = await open({ [SLOTS]: timesOf(slotIn(3)) })
  await screen.findByTestId('NoSlotAvailableTodayDialog')
  // The search asks for one day at a time: days 0, 1 and 2 come back empty and day 3 has a time,
  // which makes four requests. Moving to that day adds the fifth.
  expect(sentTo(SLOTS)).toHaveLength(4)
  await press('GoToNextAvailableTimeDialogButton')
  await screen.findByTestId('SlotListItem-0')
  expect(sentTo(SLOTS)).toHaveLength(5)
})

test('without any time the owner is told so, and goes home', async () => {
  const { sentTo } = await open({ [SLOTS]: { data: [] } })
  await press('NoSlotAvailableDialogButton')
  // One request for each of the ten days in BOOKING_CONFIG, after which the search gives up.
  expect(sentTo(SLOTS)).toHaveLength(10)
  await expectRoutes('TabNavigator')
})

test('a follow-up asks for the vet whom the owner knows, until that is switched off', async () => {
  const { sentTo } = await open({ [SLOTS]: timesOf(slotIn(0)) }, { id: 8, active: true })
  await screen.findByTestId('SlotEmptyState')
  // All ten days are searched for vet 8 alone, and none has a time. No dialog may open in this
  // case, since its button would lead home while other vets still have times behind the switch.
  expect(sentTo(SLOTS).map(({ vetId }) => vetId)).toEqual(Array(10).fill('8'))
  expect(screen.queryByTestId('NoSlotAvailableDialog')).toBeNull()
  await press('ListItemSwitch-SameVetToggleSwitch-true')
  await screen.findByTestId('SlotListItem-0')
  expect(sentTo(SLOTS).at(-1)?.vetId).toBeUndefined()
})

test('times that could not be loaded are no empty day', async () => {
  const { answers } = await open({ [SLOTS]: 500 })
  await screen.findByTestId('SlotListRetry')
  // Replaced before the retry, so that the second request finds a time where the first one failed.
  answers[SLOTS] = timesOf(slotIn(0))
  await press('SlotListRetry')
  await screen.findByTestId('SlotListItem-0')
})

test.each([
  ['with tax', {}, false, 24],
  ['without tax', { discountAmount: 5 }, true, 15],
  ['without tax, where there is none', { netPrice: 0 }, true, undefined],
  ['free for everybody', { amount: 0 }, false, 0],
  [
    'paid by somebody else',
    { amount: 0, discounts: [{ type: 'insurance', description: '', discountAmount: 24 }] },
    false,
    undefined,
  ],
])('the price in a row: %s', (_name, price, showNetPrice, amount) => {
  // 0 and undefined are different results. An amount of 0 without discounts is a price and gives
  // 0, while an amount of 0 beside an insurance discount of 24 gives undefined, so no price is
  // named.
  expect(slotAmount(aSlotPrice(price), showNetPrice)).toBe(amount)
})

test('what a vet speaks: the owner’s language first, English once', () => {
  // Four languages go in and three come out, as "uk" is in neither result. For nb_NO, nb moves
  // from last to first and English goes to the end. For en_GB English leads, and sv and nb keep
  // their order.
  const languages = ['sv', 'en', 'uk', 'nb'].map(language_code => ({ language_code, name: language_code }))
  expect(spokenLanguages(languages, 'nb_NO')).toEqual(['nb', 'sv', 'English'])
  expect(spokenLanguages(languages, 'en_GB')).toEqual(['English', 'sv', 'nb'])
})
