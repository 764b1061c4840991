import { useEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import {
  createTimeBudget,
  isSignedIn,
  TimeIsUpError,
  useCountry,
  useGetUserQueryState,
  useUserLocale,
  type WithinTime,
} from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { useInitialRoute, useIsAuthenticated } from '~/src/identity'
import { isTokenRefused } from './account-answer'
import { useMixpanelInitializer } from './use-mixpanel-initializer'

export const StartRoute = {
  AUTHENTICATED: 'TabNavigator',
  UNAUTHENTICATED: 'WelcomeScreen',
  SELECT_COUNTRY: 'CountryList',
  PREFERRED_LANGUAGE_SCREEN: 'PreferredLanguageScreen',
} as const

/** So long the requests of the decision may take together; then the owner sees the tabs, which load by themselves. */
const REQUESTS_MS = 10_000

/** A device that was set up anew knows no market. It comes with the account, however late that is. */
const useMarketOfAccount = () => {
  const { selectedCountryId, setSelectedCountryById } = useCountry()
  const { countryId } = useGetUserQueryState(undefined, {
    selectFromResult: ({ data }) => ({ countryId: data?.countryId }),
  })

  useEffect(() => {
    if (!selectedCountryId && countryId) void setSelectedCountryById(countryId)
  }, [selectedCountryId, countryId, setSelectedCountryById])
}

/** Decides which screen comes first. */
export const useRouteDetermination = () => {
  const isAuthenticated = useIsAuthenticated()
  const { getInitialRoute } = useInitialRoute()
  const { selectedCountryId, setSelectedCountryById } = useCountry()
  const { isPreferredLanguageSet } = useUserLocale()
  const { setUserProperties } = useMixpanelInitializer()
  const store = useStore()
  const isUndecided = useRef(false)
  useMarketOfAccount()

  const routeOfVisitor = () => {
    if (featureConfigurations.countrySelectEnabled && !selectedCountryId) return StartRoute.SELECT_COUNTRY
    if (featureConfigurations.languageSelectorEnabled && !isPreferredLanguageSet())
      return StartRoute.PREFERRED_LANGUAGE_SCREEN
    return StartRoute.UNAUTHENTICATED
  }

  /** Nothing while the service doesn't say what the owner still has to tell. */
  const decide = async (withinTime: WithinTime) => {
    const user = await isAuthenticated(withinTime)
    if (!user) {
      const mayEnter = !isTokenRefused(store.getState()) && (await isSignedIn())
      return mayEnter ? undefined : routeOfVisitor()
    }

    // A link that opens the application asks for it at once.
    if (!selectedCountryId && user.countryId) await setSelectedCountryById(user.countryId)
    setUserProperties({ userUuid: user.uuid, userCountryId: user.countryId })
    const onboardingRoute = await getInitialRoute(
      {
        currentInitialRoute: StartRoute.AUTHENTICATED,
        userFirstName: user.firstName,
        userLastName: user.lastName,
        userPhoneNumber: user.phone,
        userAddress: user.address,
        userCity: user.city,
        userPostalCode: user.postalCode,
        userProvince: user.usStateId,
      },
      withinTime,
    )
    return onboardingRoute ?? StartRoute.AUTHENTICATED
  }

  const tryToDecide = async () => {
    try {
      return await decide(createTimeBudget(REQUESTS_MS))
    } catch (error) {
      if (!(error instanceof TimeIsUpError)) Sentry.captureException(error, { extra: { place: 'determineRoute' } })
    }
  }

  /** Never fails: whatever goes wrong, the owner gets to a screen. */
  const determineRoute = async (): Promise<string> => {
    const route = await tryToDecide()
    isUndecided.current = !route
    return route ?? StartRoute.AUTHENTICATED
  }

  return {
    determineRoute,
    /** The owner was let in before anybody knew whether a step of the onboarding is missing. */
    mayLackStep: () => isUndecided.current,
  }
}
