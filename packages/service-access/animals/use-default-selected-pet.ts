import { Sentry } from '~/packages/monitoring'
import { asyncStore } from '~/packages/storage'
import type { Animal } from './animal'
import { findPreselectedPet } from './preselected-pet'

const STORAGE_KEY = 'persistedSelectedPetFromPetSelector'

const report = (error: unknown) => Sentry.captureException(error, { extra: { place: 'useDefaultSelectedPet' } })

const readStoredId = async () => parseInt((await asyncStore.getItem(STORAGE_KEY)) ?? '', 10) || undefined

const storeId = (id: number) => void asyncStore.setItem(STORAGE_KEY, String(id)).catch(report)

/** Chooses the pet with which a screen opens, and remembers the one that the owner chose last. */
export const useDefaultSelectedPet = (pets?: Animal[], onSelect?: (pet: Animal) => void, preferredPetId?: number) => {
  const getDefaultSelectedPetId = async () => {
    if (!pets || !onSelect) return null
    try {
      const preferred = preferredPetId ? findPreselectedPet(pets.filter(({ id }) => id === preferredPetId)) : undefined
      if (preferred) storeId(preferred.id)
      const pet = preferred ?? findPreselectedPet(pets, await readStoredId())
      if (!pet) return null
      onSelect(pet)
      return pet.id
    } catch (error) {
      report(error)
      return null
    }
  }

  return { getDefaultSelectedPetId, setDefaultSelectedPetId: storeId }
}
