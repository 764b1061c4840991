/*
 * Chooses the next screen for an owner whose session has just begun. getRoute first loads the
 * upcoming appointment and the onboarding route side by side, then takes the first screen that
 * applies in a fixed order: biometrics offer, permission screen, onboarding route, start route.
 * What is merely an offer gives way quietly when it fails, while an error from the onboarding
 * route rejects the call and is left to the caller.
 */
import { Sentry } from '~/packages/monitoring'
import type { ScreenName } from '~/packages/navigation'
import { permissions } from '~/packages/platform/permissions'
import { useLazyGetUpcomingAppointmentQuery, type User, type WithinTime } from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { featureConfigurations } from '~/packages/theme'
import { useBiometrics } from '../biometrics/use-biometrics'
import { HAS_SEEN_PRE_PERMISSION_SCREEN, HAS_SEEN_SET_PERMISSION_SCREEN } from '../permissions/seen-permission-screens'
import { useInitialRoute } from '../signed-in/use-initial-route'

type Profile = Partial<Pick<User, 'firstName' | 'lastName' | 'phone' | 'address' | 'city' | 'postalCode'>>

interface SignedInOwner extends Profile {
  isSignUp: boolean
  /** The state or province. */
  province?: string
}

const hasSeenPermissionScreen = () =>
  storage.getBoolean(HAS_SEEN_PRE_PERMISSION_SCREEN) || storage.getBoolean(HAS_SEEN_SET_PERMISSION_SCREEN)

/** Names the screen on which an owner lands who has just signed in or up. */
export const useRouteAfterAuthentication = () => {
  const [loadUpcomingAppointment] = useLazyGetUpcomingAppointmentQuery()
  const { getInitialRoute } = useInitialRoute()
  const { isEnableBiometricScreenShown, isSensorAvailable } = useBiometrics()

  /** Only an offer: a sensor that fails keeps nobody out. */
  const isBiometricsOffered = async () => {
    try {
      // Without support for the market the first call answers false and the second reports no
      // sensor, so no offer is made.
      return !(await isEnableBiometricScreenShown()) && (await isSensorAvailable()).available
    } catch (error) {
      Sentry.captureException(error, { extra: { place: 'useRouteAfterAuthentication' } })
      return false
    }
  }

  /** The second limit is for what the route can do without. */
  const getRoute = async (
    { isSignUp, province, ...profile }: SignedInOwner,
    withinTime: WithinTime = request => request,
    inSideTime = withinTime,
  ): Promise<ScreenName> => {
    const startRoute = isSignUp ? featureConfigurations.routerAfterSignUp : 'TabNavigator'
    // The catch belongs to the appointment alone: if that request fails or runs out of time, the
    // owner counts as having none.
    const [upcomingAppointment, onboardingRoute] = await Promise.all([
      inSideTime(loadUpcomingAppointment().unwrap()).catch(() => null),
      getInitialRoute(
        {
          currentInitialRoute: startRoute,
          userFirstName: profile.firstName,
          userLastName: profile.lastName,
          userPhoneNumber: profile.phone,
          userAddress: profile.address,
          userCity: profile.city,
          userPostalCode: profile.postalCode,
          userProvince: province,
        },
        withinTime,
      ),
    ])

    /** Who signs up is asked on the way through the onboarding. */
    const findPermissionRoute = async () => {
      if (isSignUp || hasSeenPermissionScreen()) return undefined
      // SetPermissions needs both: notifications granted and an appointment ahead. With the
      // permission but no appointment the result is undefined, and the onboarding route decides.
      if ((await permissions.check('notifications')) !== 'granted') return 'PrePermissionsScreen'
      return upcomingAppointment ? 'SetPermissions' : undefined
    }

    // Comes before the permission check, which isn't made while the offer stands. Once the offer
    // is answered, a second call of getRoute passes on to the other screens.
    if (await isBiometricsOffered()) return 'EnableBiometricsScreen'
    return (await findPermissionRoute()) ?? onboardingRoute ?? startRoute
  }

  return { getRoute }
}
