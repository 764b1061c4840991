/*
 * Tracks what was chosen in the insurer list: an insurer, by its lowercased name, or none for now.
 */
import { handleEventTracker } from '~/packages/analytics'

export const insuranceSelectedEvent = (insuranceName: string) =>
  handleEventTracker('insurance_select', { insurance_partner: insuranceName.toLocaleLowerCase() })

export const noInsuranceSelectedEvent = () => handleEventTracker('add_insurance_later_select')
