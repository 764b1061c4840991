/*
 * Holds the logic of the insurer list: it loads the insurers, decides how the chosen one is
 * linked, and leads on afterwards. An insurer that needs something from the owner opens a further
 * screen, and one that needs nothing is linked on the spot through `useLinkAtOnce`. On opening,
 * the route's `isNewAnimal` is put in the store for the screens that follow.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { goBack, StackActions, useIsVisited, type ScreenRoute } from '~/packages/navigation'
import { leaveLookup } from '../leave-lookup'
import type { InsurancePartner } from '../lookup-records'
import { useConfirmInsuranceUpdate } from '../use-confirm-insurance-update'
import { useIsNewAnimal } from '../use-is-new-animal'
import { usePartners } from '../use-partner'
import { insuranceSelectedEvent, noInsuranceSelectedEvent } from './select-insurance-events'
import { useLinkAtOnce } from './use-link-at-once'

export const useSelectInsurance = () => {
  const { animalId, source, isNewAnimal } = useRoute<ScreenRoute<'SelectInsurance'>>().params
  const navigation = useNavigation()
  const { currentData: partners, isError, error, refetch } = usePartners()
  const { linkAtOnce, isLinking, isLinked, setIsLinked, linkError } = useLinkAtOnce()
  const { confirmInsuranceUpdate } = useConfirmInsuranceUpdate()
  const { setIsNewAnimal } = useIsNewAnimal()
  const isVisited = useIsVisited()

  // eslint-disable-next-line react-hooks/exhaustive-deps -- once: the screens that follow belong to this visit
  useEffect(() => setIsNewAnimal(isNewAnimal ?? false), [])

  const selectAnimalInsurance = (partner: InsurancePartner) => {
    const { insurance, hasActiveIntegration, validationAttributes, policyNumberRequired } = partner
    // The later screens look the insurer up by comparing this number with `partner.id`, so
    // `insurance.partner_id` has to agree with that.
    const params = { animalId, partnerId: insurance.partner_id }
    if (!navigation.isFocused()) return // a second press, while the next screen comes
    insuranceSelectedEvent(insurance.name)
    // The order decides. An active integration with `ssn` opens `InsuranceLookup`; any other
    // active integration, or a required policy number, opens `LookupForm`. An insurer without an
    // integration that requires the number thus gets the form even if `ssn` is set.
    if (hasActiveIntegration && validationAttributes?.ssn)
      navigation.dispatch(StackActions.push('InsuranceLookup', params))
    else if (hasActiveIntegration || policyNumberRequired) navigation.dispatch(StackActions.push('LookupForm', params))
    else void linkAtOnce(params.partnerId)
  }

  const isFromProfile = source === 'animal-overview'

  return {
    partners,
    failure: isError && !partners ? error : undefined,
    reload: refetch,
    isLinking: isLinking || isLinked,
    /** Only who is here reads it, and is led on. */
    isLinked: isLinked && isVisited,
    linkError,
    selectAnimalInsurance,
    finishLinking: () => {
      // Takes the success screen away, so that whoever comes back to this screen finds the list
      // again.
      setIsLinked(false)
      confirmInsuranceUpdate(animalId, isNewAnimal)
    },
    isFromProfile,
    skipInsurance: () => {
      // Also sent when the owner came from the profile and merely cancels.
      noInsuranceSelectedEvent()
      if (isFromProfile) goBack()
      else leaveLookup({ name: 'AnimalCreatedScreen', params: { animalId } })
    },
  }
}
