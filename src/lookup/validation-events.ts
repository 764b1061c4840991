/*
 * Reports the course of an insurance check to the event tracker, with one function for each event
 * name. The constant objects hold the values sent, and the function types admit only values from
 * the object that belongs to the event.
 */
import { handleEventTracker } from '~/packages/analytics'

export const ValidationResultEvent = {
  APPROVED: 'approved',
  NOT_APPROVED: 'not_approved',
  CONNECT_ERROR: 'connect_error',
} as const

/**
 * The keys matter too: track in use-validation-choices takes them as its result argument.
 */
export const ValidationCompletedResult = {
  SUCCESS: 'validation_success',
  INSURANCE_SELECTION: 'validation_failed_reselect_insurance',
  REMOVE_INSURANCE: 'validation_failed_remove_insurance',
  CONNECT_ERROR: 'validation_connect_error',
} as const

export const ValidationNotApprovedNoPoliciesActionEvent = {
  RESELECT_INSURANCE: 'reselect_insurance',
  REMOVE_INSURANCE: 'remove_insurance',
} as const

export const ValidationNotApprovedSelectPolicyActionEvent = {
  SELECT_POLICY: 'select_policy',
  CANCEL_SELECT_POLICY: 'cancel_select_policy',
} as const

/**
 * Works on literals thanks to as const: for ValidationResultEvent it gives 'approved' |
 * 'not_approved' | 'connect_error' instead of string.
 */
type ValueOf<Values> = Values[keyof Values]

/**
 * The parameter names become the keys of the event data through shorthand, so renaming one changes
 * what is sent.
 */
export const sendValidationResultEvent = (
  validation_result: ValueOf<typeof ValidationResultEvent>,
  partner: string,
  partner_type: string,
) => handleEventTracker('animal_discount_validation', { validation_result, partner, partner_type })

export const animalSelectedValidationEvent = (validation_result: ValueOf<typeof ValidationCompletedResult>) =>
  handleEventTracker('animal_selected_validation', { validation_result })

export const sendValidationNotApprovedNoPoliciesEvent = (
  user_action: ValueOf<typeof ValidationNotApprovedNoPoliciesActionEvent>,
  partner: string,
  partner_type: string,
) => handleEventTracker('validation_not_approved_no_policies', { user_action, partner, partner_type })

export const sendValidationNotApprovedSelectPolicyEvent = (
  user_action: ValueOf<typeof ValidationNotApprovedSelectPolicyActionEvent>,
  partner: string,
  partner_type: string,
) => handleEventTracker('validation_not_approved_select_policy', { user_action, partner, partner_type })
