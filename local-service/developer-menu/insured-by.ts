/*
 * Turns a partner id into the insurance fields that callers merge into an animal, and throws when
 * no insurer has that id.
 */
import { companyOf } from '../lookup/found-policies'
import { insurers } from '../lookup/insurers'
import { notFound } from '../refusal'
import { nextId } from '../tables'

/** What a pet has from its insurer. */
export const insuredBy = (partnerId: number) => {
  const insurer = insurers.find(({ id }) => id === partnerId)
  if (!insurer) throw notFound('insurer')
  return { insuranceCompany: companyOf(insurer), policyNumber: `TEST-${nextId()}` }
}
