import { fireEvent, screen, waitFor } from '@testing-library/react'
import { Pressable, Text } from 'react-native'
import type { RouteEntry, ScreenName, ScreenTarget } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { fakeService, type Answers } from '~/packages/service-access/fixtures'
import { aService, bella, createServicesStore } from '../services-fixture'
import { TriageRoutes } from '../triage-routes'
import { setAppointment } from '../triage-slice'
import { useTriageJourney } from './use-triage-journey'

export const START = 'POST /api/v2/triage/start'
export const NEXT = 'POST /api/v2/triage/next'
export const BACK = 'POST /api/v2/triage/back'
export const JOURNEY = 'GET /api/v2/triage/appointment/40/journey'

/** A step as the service sends it. */
export const aStep = (type: string, details: object = {}) => ({
  node: { type, key: `The ${type}`, reference: type, ...details },
})

export const aChoice = (type: string, ...names: string[]) =>
  aStep(type, { answers: names.map(name => ({ id: `id-${name}`, reference: `ref-${name}`, key: name })) })

/** Any screen with a button that books. */
const bookingScreen = (serviceKey?: string): RouteEntry => ({
  name: 'ServiceDetailsScreen',
  component: function BookingScreen() {
    const { prepareJourney } = useTriageJourney()
    const book = () => prepareJourney({ id: 40 }, aService({ key: serviceKey ?? 'veterinary' }), bella).catch(() => {})
    return (
      <Pressable onPress={book}>
        <Text>Book</Text>
      </Pressable>
    )
  },
})

/** Opens these screens of a booking, or the one with the button "Book". */
export const openJourney = async (
  answers: Answers,
  { open, serviceKey }: { open?: (ScreenName | ScreenTarget)[]; serviceKey?: string } = {},
) => {
  const known: Answers = { [JOURNEY]: { payload: { checkpoints: [] } }, ...answers }
  const requests = fakeService(known)
  const store = await createServicesStore(bella)
  store.dispatch(setAppointment({ id: 40 }))
  const later = ['CaseInformation', 'WeightInformation', 'SelectSlot', 'ConnectWithOurVetTeamScreen'] as const
  const dialogs = ['NetworkErrorDialog', 'Confirm', 'Alert'] as const
  openScreens(
    [...plainScreens('TabNavigator', ...later, ...dialogs), bookingScreen(serviceKey), ...TriageRoutes],
    open ?? ['TabNavigator', 'ServiceDetailsScreen'],
    store,
  )
  /** What was sent to an address, in order. */
  const sentTo = (request: string) =>
    Promise.all(
      requests
        .filter(({ method, url }) => `${method} ${new URL(url).pathname}` === request)
        .map(async sent => (await sent.clone().json()) as Record<string, unknown>),
    )
  return { answers: known, store, sentTo }
}

export const press = async (testID: string) => fireEvent.click((await screen.findAllByTestId(testID)).at(-1) as Element)

export const book = () => fireEvent.click(screen.getByText('Book'))

export const expectRoutes = (...names: ScreenName[]) => waitFor(() => expect(openRoutes()).toEqual(names))
