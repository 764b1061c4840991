/*
 * Provides the tracking events for the question who holds the policy and for the invitation that
 * can follow.
 */
import { handleEventTracker } from '~/packages/analytics'

/**
 * Takes the event's name first and the insurer later. The insurer is sent in lower case, so
 * `Heartland` is tracked as `heartland`.
 */
const policyHolderEvent =
  (name: string) =>
  (partner: string, partner_type = 'insurance') =>
    handleEventTracker(name, { partner: partner.toLowerCase(), partner_type })

export const policyholderSelectYesEvent = policyHolderEvent('policyholder_select_yes')
export const policyholderSelectNoEvent = policyHolderEvent('policyholder_select_no')
export const policyholderWaitForHolderClickEvent = policyHolderEvent('policyholder_wait_for_click')
export const policyholderNeedHelpNowClickEvent = policyHolderEvent('policyholder_need_help_now_click')
