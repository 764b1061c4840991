/*
 * Runs the check-in dialog above a tab screen, with real navigation routes and a store that holds
 * the check-in and content card slices. The tests bring the check-in to a step by dispatching
 * slice actions instead of loading a record, then press what the dialog shows. They check the
 * routes left open and the state left behind.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { navigate } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { customerMessaging, type MessagingCard } from '~/packages/platform/customer-messaging'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { contentCardsReducers } from '~/src/content-cards'
import { CheckinFlowDialog } from './checkin-flow-dialog'
import { activateModal, checkinFlowReducer, resetState, setCurrentStep, setSymptoms } from './checkin-flow-slice'
import type { CheckinRecord } from './checkin-record'
import { useCheckinFlow } from './use-checkin-flow'

/**
 * `symptoms_improved` leads to `articles` alone, so one recommendation is expected. There is no
 * `caseId` here; the second test adds one.
 */
const data: CheckinRecord = {
  id: 3,
  type: 'veterinarian',
  appointmentId: 12,
  animalName: 'Bella',
  veterinaryDisplayName: 'Amara Okafor',
  followUpIsCovered: false,
  outcomes: {
    cards: { articles: { url: 'https://tips.example' } },
    outcomeBranches: { symptoms_improved: ['articles'] },
  },
}

const tip: MessagingCard = {
  id: 'tip',
  type: 'Classic',
  title: 'Teeth',
  cardDescription: '',
  pinned: false,
  created: 0,
  extras: { 'feed-type': 'vet-tips' },
}

/**
 * Keeps the hook mounted below the dialog, which lets the first test show that the hook by itself
 * subscribes to no cards.
 */
const Tabs = () => {
  useCheckinFlow()
  return null
}

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

const createStore = () => createServiceStore({ ...contentCardsReducers, checkinFlow: checkinFlowReducer })

const openTabs = (store: ReturnType<typeof createStore>) =>
  openScreens(
    [
      { name: 'TabNavigator', component: Tabs },
      { name: 'CheckinFlowDialog', component: CheckinFlowDialog },
      ...plainScreens('SeeAllVetTipsScreen'),
    ],
    ['TabNavigator'],
    store,
  )

test('an open check-in, and nothing before it, asks for the tips to which it leads', async () => {
  const onCards = jest.spyOn(customerMessaging, 'onCards')
  const store = createStore()
  openTabs(store)
  expect(onCards).not.toHaveBeenCalled()

  act(() => {
    // The reset has to come first: it would wipe the answer, the step and the active flag set
    // after it.
    store.dispatch(resetState({ data, isDevMode: true }))
    store.dispatch(setSymptoms('symptoms_improved'))
    store.dispatch(setCurrentStep('feedback_positive'))
    store.dispatch(activateModal())
    navigate('CheckinFlowDialog')
  })
  const recommendation = await screen.findByTestId('CheckinRecommendation-articles')
  // Hands the tip to every listener subscribed so far. With a tip at hand, `articles` opens the
  // application's own list instead of its link.
  act(() => onCards.mock.calls.forEach(([listener]) => listener([tip])))
  fireEvent.click(recommendation)
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'SeeAllVetTipsScreen']))
})

test('stars that arrive after the check-in was closed lead nowhere in the next one', async () => {
  // The promise runs its executor at once, so `arrive` is replaced here, yet the service answers
  // only when it is called.
  let arrive = () => {}
  fakeService({ '*': new Promise<object>(resolve => (arrive = () => resolve({}))) })
  const store = createStore()
  openTabs(store)
  act(() => {
    store.dispatch(resetState({ data: { ...data, caseId: 5 } }))
    store.dispatch(setCurrentStep('csat'))
    store.dispatch(activateModal())
    navigate('CheckinFlowDialog')
  })
  fireEvent.click((await screen.findAllByRole('radio'))[3]!)
  fireEvent.click(screen.getByTestId('CheckinSkipRating'))
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))

  arrive()
  // Gives whatever waits for the answer time to run; without the pause the check below could pass
  // too early.
  await act(() => new Promise(resolve => setTimeout(resolve, 10)))
  // `resetState` carries `nextStep` over, so a step asked for this late would show up in the next
  // check-in.
  expect(store.getState()).toMatchObject({ checkinFlow: { nextStep: null } })
})
