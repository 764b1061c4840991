import { NO_INSURANCE_ID, type Animal } from '~/packages/service-access'

/** In most markets one of the insurers stands for "not insured". */
export const hasInsurance = ({ insuranceCompany }: Pick<Animal, 'insuranceCompany'>, countryId?: number) => {
  const insurerId = Number(insuranceCompany?.id ?? 0)
  return insurerId !== 0 && insurerId !== NO_INSURANCE_ID[countryId ?? 0]
}
