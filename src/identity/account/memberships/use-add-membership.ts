import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import type { ScreenRoute } from '~/packages/navigation'
import { wasTold } from '~/packages/service-access'
import { useCreateMembershipMutation, useFetchMembershipsQuery, type Membership } from './membership-api'

/** Sends the code. Once the service has taken it, the membership is there, whatever fails afterwards. */
export const useAddMembership = () => {
  const navigation = useNavigation()
  const { partnerId, flow } = useRoute<ScreenRoute<'AddMembershipCodeScreen'>>().params
  const [createMembership] = useCreateMembershipMutation()
  useFetchMembershipsQuery() // kept, so that the list is there with the new one when its screen opens
  const [step, setStep] = useState<'typing' | 'refused' | 'sending' | 'added'>('typing')

  const addMembership = async ({ identifier }: { identifier: string }) => {
    if (step === 'sending' || step === 'added') return
    setStep('sending')
    let membership: Membership
    try {
      membership = await createMembership({ identifier, partner_id: Number(partnerId) }).unwrap()
    } catch (error) {
      Sentry.captureException(error, { extra: { place: 'AddMembershipCodeScreen' } })
      // A lost connection has its own dialog, and says nothing about the code.
      return setStep(wasTold(error) ? 'typing' : 'refused')
    }
    setStep('added')
    const { type, name } = membership.partner
    handleEventTracker(flow === 'sign-up' ? 'signup_add_membership_complete' : 'account_add_membership_complete', {
      partner_type: type,
      partner: name,
    })
    if (flow === 'sign-up') navigation.navigate('AddedMembershipDetailsScreen', { membershipId: membership.id })
  }

  return { step, addMembership }
}
