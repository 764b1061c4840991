import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { CA_COUNTRY_ID } from '~/packages/constants'
import { startFrom, type ScreenRoute } from '~/packages/navigation'
import { isSignedIn } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { Fade, LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useOnboardingFlow } from '../../onboarding/use-onboarding-flow'
import { openAboveAccount } from './open-above-account'

/** Leads who followed an organisation's link to it, or first to the sign-in. */
export const MembershipPreselectedPartnerCheck = () => {
  const { partnerId } = useRoute<ScreenRoute<'MembershipPreselectedPartnerCheck'>>().params
  const { setPreselectedPartnerId } = useOnboardingFlow()

  const leadOn = useEffectEvent((mayEnter: boolean) => {
    if (mayEnter)
      return openAboveAccount({
        name: 'AddMembershipSelectedOrganizationScreen',
        params: { partnerId, flow: 'simple' },
      })
    if (partnerId) setPreselectedPartnerId(partnerId)
    const isCanadian = featureConfigurations.membershipsOnboardingEnabledMarkets.includes(CA_COUNTRY_ID)
    startFrom(isCanadian ? 'PreferredLanguageScreenNoAnimation' : 'WelcomeScreen')
  })

  useEffect(() => {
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
