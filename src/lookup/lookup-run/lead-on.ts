import { dropScreens } from '~/packages/navigation'
import { leaveLookup } from '../leave-lookup'
import type { LookupOutcome } from './use-lookup'

/** Opens what follows from an insurer's answer. */
export const leadOn = (outcome: LookupOutcome, pet: { animalId: number; partnerId: number }) => {
  const { animalId } = pet
  if (!outcome.error) {
    const animals = outcome.data?.animals ?? []
    if (animals.length > 0) dropScreens([], { name: 'AnimalSelection', params: { ...pet, animals } })
    else leaveLookup({ name: 'AnimalCreatedScreen', params: { animalId, lookupBindedAnimal: true } })
    return
  }
  // In place of the lookup, so that the way back leads to the form as it was left.
  dropScreens(
    ['InsuranceLookup'],
    outcome.status === 404
      ? { name: 'AnimalHolder', params: pet }
      : { name: 'SelectInsurance', params: { animalId, source: 'insurance-lookup' } },
  )
}
