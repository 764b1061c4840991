import { useSelector } from 'react-redux'
import { usePriceMarketId, type Animal } from '~/packages/service-access'
import { getAnimal } from '~/src/services'
import type { Slot, SlotPriceParams } from './slot'

type PricedAnimal = Pick<Animal, 'id' | 'insuranceCompany' | 'animalType'>

export const slotPriceParams = (slot: Slot, animal: PricedAnimal, country?: number): SlotPriceParams => ({
  slot: slot.slotSpecification.id,
  datetime: slot.dateTime,
  service: slot.service.id,
  country,
  animal: animal.id,
  insurance: animal.insuranceCompany?.id,
  animalType: animal.animalType.id,
  veterinarian: slot.veterinarian.id,
})

/** What the price of a time is asked with, for the pet of the booking in progress. */
export const useMapSelectorsToSlotPriceParams = (slot: Slot) => {
  const animal = useSelector(getAnimal)
  const marketId = usePriceMarketId()
  if (!animal.id) throw new Error('[useMapSelectorsToSlotPriceParams] Animal not found')
  return slotPriceParams(slot, animal, marketId)
}
