import { navigate } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { LookupRoutes } from './lookup-routes'

/** Opens a step on the way to an insurer; where there is none yet, the pet, whose insurance can be changed there. */
export const openLookup = (
  step: 'SelectInsurance' | 'AnimalSelection',
  { id: animalId, name }: Pick<Animal, 'id' | 'name'>,
  params: object,
) => {
  if (LookupRoutes.some(route => route.name === step)) navigate(step, { animalId, ...params })
  else navigate('AnimalOverviewScreen', { animalId, name })
}
