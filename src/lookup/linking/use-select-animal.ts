import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { resetToHome, StackActions, type ScreenRoute } from '~/packages/navigation'
import { useAnimalContext } from '~/packages/providers'
import { useGetAnimalListQuery, useGetAnimalQuery } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { useBindLookupAnimalMutation } from '../lookup-api'
import { useIsNewAnimal } from '../use-is-new-animal'
import {
  sendValidationNotApprovedSelectPolicyEvent,
  ValidationNotApprovedSelectPolicyActionEvent,
} from '../validation-events'
import { whenFocused } from '../when-focused'

/** Links the pet to the policy that the owner picks. */
export const useSelectAnimal = () => {
  const { animalId, partnerId, animals, fromValidation = false } = useRoute<ScreenRoute<'AnimalSelection'>>().params
  const navigation = useNavigation()
  const { animal } = useAnimalContext()
  const { isNewAnimal } = useIsNewAnimal()
  const pet = useGetAnimalQuery(animalId)
  const pets = useGetAnimalListQuery()
  const [bind, { isUninitialized, isSuccess, error }] = useBindLookupAnimalMutation()

  const track = (action: keyof typeof ValidationNotApprovedSelectPolicyActionEvent) =>
    sendValidationNotApprovedSelectPolicyEvent(
      ValidationNotApprovedSelectPolicyActionEvent[action],
      animal.insuranceCompany?.name ?? '',
      'insurance',
    )

  const [onSelectAnimal, isLinking] = useOneAtATime(async (policyId: number) => {
    const { error: refusal } = await bind({ policyId, animalId })
    if (refusal) return
    // A booking that follows is made for the pet as it is now.
    await Promise.all([pet.refetch(), pets.refetch()])
    if (fromValidation) track('SELECT_POLICY')
    await whenFocused(navigation)
    navigation.dispatch(
      StackActions.push('SuccessfullyLinked', { animalId, partnerId, newAnimal: !fromValidation && isNewAnimal }),
    )
  })

  const onlyPolicy = animals.length === 1 ? animals[0] : undefined
  const selectOnlyPolicy = useEffectEvent(() => {
    if (onlyPolicy && isUninitialized) void onSelectAnimal(onlyPolicy.id)
  })
  useEffect(() => {
    selectOnlyPolicy()
  }, [])

  return {
    onSelectAnimal,
    onCancel: () => {
      track('CANCEL_SELECT_POLICY')
      resetToHome('Home')
    },
    error,
    isLoading: isLinking || isSuccess || (!!onlyPolicy && isUninitialized),
  }
}
