import { DialogType, getVisitedRoute, navigationRef } from '~/packages/navigation'
import { callNotifications } from '~/packages/platform/calls'
import { selectActiveCallAnswered } from '~/src/consultation'
import { getCheckinFlow, type WithCheckinFlow } from './checkin-flow-slice'

/** Where a check-in interrupts nothing. */
export const whitelistedRoutes: readonly string[] = [
  'CheckinFlowDeeplink',
  'Home',
  'Cases',
  'Animals',
  'Account',
  'CaseDetails',
  'CaseAppointmentDetails',
  'CasePrescription',
  'CaseProductRecommendations',
]

export const checkIfRouteIsDisabled = (routeName?: string) => !routeName || !whitelistedRoutes.includes(routeName)

/** A link opens its own screen above these, and yet they must stay in sight. */
const neverCovered: readonly string[] = ['VideoRoom', 'BookingDetails', 'SingleConsultationPaymentScreen']

/** They may come while a check-in loads, above the screen or the link's own one. */
const notices: readonly string[] = [DialogType.NetworkErrorDialog, DialogType.ServerUnreachableDialog]

/** Where the owner is, notices of failures aside. */
const findPlace = () => {
  const top = navigationRef.getRootState()?.routes.findLast(({ name }) => !notices.includes(name))
  return top?.name === 'TabNavigator' ? getVisitedRoute()?.name : top?.name
}

type State = WithCheckinFlow & Parameters<typeof selectActiveCallAnswered>[0]

/** A check-in waits for its turn: it never covers another one, a call or a payment. */
export const mayOpenCheckin = (state: State) => {
  if (getCheckinFlow(state).isActive || selectActiveCallAnswered(state) || callNotifications.getDrawn()) return false
  if (!navigationRef.isReady() || checkIfRouteIsDisabled(findPlace())) return false
  return !navigationRef.getRootState()?.routes.some(({ name }) => neverCovered.includes(name))
}
