/*
 * Decides where someone goes who arrives with a partner id in the route. A spinner shows while
 * isSignedIn is asked; its answer becomes a state, and handleNavigation replaces the whole
 * navigation stack to suit it. Those signed in land on the organisation at once, while the others
 * get a start screen and their id is handed to the onboarding flow.
 */
import { useNavigation, useRoute, type NavigationProp } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { CA_COUNTRY_ID } from '~/packages/constants'
import type { ScreenRoute } from '~/packages/navigation'
import { isSignedIn } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { Fade, LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useOnboardingFlow } from '../../onboarding/use-onboarding-flow'

type SignInState = 'unknown' | 'authenticated' | 'unauthenticated'

/**
 * The state 'unknown' matches neither branch and leaves the navigation as it is.
 */
export const handleNavigation = (
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'reset'>,
  state: SignInState,
  partnerId: number,
  setPreselectedPartnerId: (id: number) => void,
) => {
  if (state === 'authenticated') {
    const partner = { name: 'AddMembershipSelectedOrganizationScreen', params: { partnerId, flow: 'simple' } } as const
    // Index 1 opens the organisation with the Account tab beneath it, so going back ends there.
    navigation.reset({ index: 1, routes: [{ name: 'TabNavigator', params: { screen: 'Account' } }, partner] })
  } else if (state === 'unauthenticated') {
    // Handed over before the reset, which takes this screen and its route params away; an id of 0
    // is skipped.
    if (partnerId) setPreselectedPartnerId(partnerId)
    const isCanadian = featureConfigurations.membershipsOnboardingEnabledMarkets.includes(CA_COUNTRY_ID)
    const name = isCanadian ? 'PreferredLanguageScreenNoAnimation' : 'WelcomeScreen'
    navigation.reset({ index: 0, routes: [{ name }] })
  }
}

/** Leads who followed an organisation's link to it, or first to the sign-in. */
export const MembershipPreselectedPartnerCheck = () => {
  const { partnerId } = useRoute<ScreenRoute<'MembershipPreselectedPartnerCheck'>>().params
  const { setPreselectedPartnerId } = useOnboardingFlow()

  const navigation = useNavigation()
  // As an effect event it sees the latest navigation and setter without their being dependencies,
  // so a change of these doesn't ask isSignedIn again.
  const leadOn = useEffectEvent((mayEnter: boolean) =>
    handleNavigation(navigation, mayEnter ? 'authenticated' : 'unauthenticated', partnerId, setPreselectedPartnerId),
  )

  useEffect(() => {
    // Cleared on unmount or when partnerId changes, so a late answer can't reset the navigation
    // for a screen that has gone or an id that was replaced.
    let isOpen = true
    void isSignedIn().then(mayEnter => isOpen && leadOn(mayEnter))
    return () => {
      isOpen = false
    }
  }, [partnerId])

  return (
    <View style={tw`flex-1`}>
      <Fade inMs={1000} outMs={200} style={tw`absolute inset-0 bg-backdrop`} />
      <LoadingSpinner fullScreen />
    </View>
  )
}
