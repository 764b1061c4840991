import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { goBack, StackActions, type ScreenRoute } from '~/packages/navigation'
import { leaveLookup } from '../leave-lookup'
import { useAddInsuranceMutation, useRemoveInsuranceMutation } from '../lookup-api'
import type { InsurancePartner } from '../lookup-records'
import { useConfirmInsuranceUpdate } from '../use-confirm-insurance-update'
import { useIsNewAnimal } from '../use-is-new-animal'
import { usePartners } from '../use-partner'
import { insuranceSelectedEvent, noInsuranceSelectedEvent } from './select-insurance-events'

export const useSelectInsurance = () => {
  const { animalId, source, isNewAnimal } = useRoute<ScreenRoute<'SelectInsurance'>>().params
  const navigation = useNavigation()
  const { currentData: partners, isError, refetch } = usePartners()
  const [removeInsurance, { error: removalError }] = useRemoveInsuranceMutation()
  const [addInsurance, { error: additionError }] = useAddInsuranceMutation()
  const { confirmInsuranceUpdate } = useConfirmInsuranceUpdate()
  const { setIsNewAnimal } = useIsNewAnimal()
  const [linking, setLinking] = useState<'running' | 'done'>()

  // eslint-disable-next-line react-hooks/exhaustive-deps -- once: the screens that follow belong to this visit
  useEffect(() => setIsNewAnimal(isNewAnimal ?? false), [])

  const linkAtOnce = async (partnerId: number) => {
    setLinking('running')
    const removal = await removeInsurance({ animalId })
    const isLinked = !removal.error && !(await addInsurance({ animalId, partnerId })).error
    setLinking(isLinked ? 'done' : undefined)
  }

  const selectAnimalInsurance = (partner: InsurancePartner) => {
    const { insurance, hasActiveIntegration, validationAttributes, policyNumberRequired } = partner
    const params = { animalId, partnerId: insurance.partner_id }
    if (!navigation.isFocused()) return // a second press, while the next screen comes
    insuranceSelectedEvent(insurance.name)
    if (hasActiveIntegration && validationAttributes?.ssn)
      navigation.dispatch(StackActions.push('InsuranceLookup', params))
    else if (hasActiveIntegration || policyNumberRequired) navigation.dispatch(StackActions.push('LookupForm', params))
    else void linkAtOnce(params.partnerId)
  }

  const isFromProfile = source === 'animal-overview'

  return {
    partners,
    hasFailed: isError && !partners,
    reload: refetch,
    linking,
    linkError: additionError ?? removalError,
    selectAnimalInsurance,
    finishLinking: () => {
      setLinking(undefined)
      confirmInsuranceUpdate(animalId, isNewAnimal)
    },
    isFromProfile,
    skipInsurance: () => {
      noInsuranceSelectedEvent()
      if (isFromProfile) goBack()
      else leaveLookup({ name: 'AnimalCreatedScreen', params: { animalId } })
    },
  }
}
