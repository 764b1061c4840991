import { useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { useAnimalContext } from '~/packages/providers'
import { getPolicyNumber, isRefused, useUser, type Animal } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { hasInsurance } from '../has-insurance'
import { useAddInsuranceMutation, useRemoveInsuranceMutation } from '../lookup-api'
import type { InsurancePartner } from '../lookup-records'
import { usePartners } from '../use-partner'

/** What links the pet to its insurer as it is now, unless that is none of the market's. */
const presentLink = (animal: Animal, partners: InsurancePartner[] = []) => {
  const insurer = partners.find(partner => partner.insurance.id === animal.insuranceCompany?.id)?.insurance
  const policyNumber = getPolicyNumber(animal)
  return insurer && { animalId: animal.id, partnerId: insurer.partner_id, ...(policyNumber && { policyNumber }) }
}

/** Links a pet to an insurer that asks for nothing. When that fails, the pet gets back the one that it had. */
export const useLinkAtOnce = () => {
  const { t } = useTranslation()
  const { showConfirm } = useGlobalDialog()
  const { animal } = useAnimalContext()
  const { countryId } = useUser().user
  const { currentData: partners } = usePartners()
  const [removeInsurance] = useRemoveInsuranceMutation()
  const [addInsurance] = useAddInsuranceMutation()
  const [isLinked, setIsLinked] = useState(false)
  const [linkError, setLinkError] = useState<unknown>()

  const [linkAtOnce, isLinking] = useOneAtATime(async (partnerId: number) => {
    setLinkError(undefined) // the list comes anew after each try, and would tell of it again
    const animalId = animal.id
    const former = hasInsurance(animal, countryId) ? presentLink(animal, partners) : undefined
    const removal = await removeInsurance({ animalId })
    const { error } = removal.error ? removal : await addInsurance({ animalId, partnerId })
    if (!error) return setIsLinked(true)

    const isAsBefore = former ? !(await addInsurance(former)).error : !hasInsurance(animal, countryId)
    if (isAsBefore || isRefused(removal.error)) return setLinkError(error)
    showConfirm({
      // Without an answer the former insurer may be gone or not.
      title: t(`features.lookup.animal_validation.${removal.error ? 'unable_validate_title' : 'insurance_removed'}`),
      message: t('features.lookup.animal_validation.unable_validate_subtitle'),
      buttonText: t('global.ok'),
    })
  })

  return { linkAtOnce, isLinking, isLinked, setIsLinked, linkError }
}
