import { useCallback, useEffect, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import { useCountry } from '~/packages/service-access'
import { getAnimal, type ServicePrice } from '~/src/services'
import type { Slot } from '../slot'
import { useLazyGetSlotPriceQuery } from '../slot-api'
import { slotPriceParams } from '../use-map-selectors-to-slot-price-params'

/** As many as a screen shows at first. */
const LAST_FIRST_ROW = 6

/** The prices of the rows that are seen, by the slot's id. */
export const useSlotPrices = (slots: Slot[]) => {
  const animal = useSelector(getAnimal)
  const { selectedCountryId } = useCountry()
  const [getSlotPrice] = useLazyGetSlotPriceQuery()
  const [prices, setPrices] = useState<Record<string, ServicePrice | undefined>>({})
  const asked = useRef(new Set<string>())
  const shown = useRef<Slot[]>(undefined)

  /** One after the other, from the top. What was asked already, or is being asked, is left out. */
  const loadPrices = useCallback(
    async (first: number, last: number) => {
      for (const slot of slots.slice(first, last + 1)) {
        if (shown.current !== slots) return // another day was chosen, or the screen closed
        if (asked.current.has(slot.id)) continue
        asked.current.add(slot.id)
        await getSlotPrice(slotPriceParams(slot, animal, selectedCountryId))
          .unwrap()
          .then(
            price => setPrices(known => ({ ...known, [slot.id]: price })),
            (error: unknown) => {
              asked.current.delete(slot.id) // asked again with the next rows
              Sentry.captureException('Failed to fetch slot price', { extra: { error, slotId: slot.id } })
            },
          )
      }
    },
    [slots, animal, selectedCountryId, getSlotPrice],
  )

  useEffect(() => {
    shown.current = slots
    void loadPrices(0, LAST_FIRST_ROW)
    return () => {
      shown.current = undefined
    }
  }, [slots, loadPrices])

  return { prices, loadPrices }
}
