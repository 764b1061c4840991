/*
 * Runs the confirmation for removing one membership, with `step` going from asking to removing to
 * removed. The partner is looked up in the loaded memberships before the request, because the
 * analytics event after a success needs its type and name. A failure takes away the dialog alone,
 * while a success stays in view for a moment and then takes the membership's screen along.
 */
import { useState } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { dropScreens, useGlobalDialog, useLater } from '~/packages/navigation'
import { wasTold } from '~/packages/service-access'
import { useDeleteMembershipMutation, useFetchMembershipsQuery } from './membership-api'

const SUCCESS_MS = 1500

const close = () => dropScreens(['DeleteMembershipDialog'])

/** Removes a membership, and then leaves its screen too. */
export const useDeleteMembership = (membershipId: number) => {
  const { t } = useTranslation()
  const { showAlert } = useGlobalDialog()
  const later = useLater()
  const { data: memberships } = useFetchMembershipsQuery()
  const [deleteMembership] = useDeleteMembershipMutation()
  const [step, setStep] = useState<'asking' | 'removing' | 'removed'>('asking')

  const remove = async () => {
    const partner = memberships?.find(({ id }) => id === membershipId)?.partner
    const isKnown = partner?.type && partner.name
    // An unknown partner costs only the analytics event. The removal goes ahead, as the request
    // needs nothing but the id.
    if (!isKnown) Sentry.captureMessage('Membership not found in cache during deletion', { extra: { membershipId } })

    setStep('removing')
    try {
      await deleteMembership({ membership_id: membershipId }).unwrap()
    } catch (error) {
      Sentry.captureException(error, { extra: { place: 'DeleteMembershipDialog' } })
      close()
      // Sentry hears of every failed removal; the alert is left out where `wasTold` holds.
      if (!wasTold(error)) showAlert({ title: t('features.identity.memberships.error_submitting_code') })
      return
    }
    if (isKnown) handleEventTracker('account_unlink_membership', { partner_type: partner.type, partner: partner.name })
    setStep('removed')
    later(SUCCESS_MS, () => dropScreens(['DeleteMembershipDialog', 'MembershipScreen']))
  }

  // Cancelling does nothing once the request is on its way, nor while the success is shown.
  return { step, remove, cancel: () => void (step === 'asking' && close()) }
}
