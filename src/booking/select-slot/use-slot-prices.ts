import { useCallback, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import { useVisitEffect } from '~/packages/navigation'
import { usePriceMarketId } from '~/packages/service-access'
import { getAnimal, type ServicePrice } from '~/src/services'
import type { Slot } from '../slot'
import { useLazyGetSlotPriceQuery } from '../slot-api'
import { slotPriceParams } from '../use-map-selectors-to-slot-price-params'

/** As many as a screen shows at first. */
const FIRST_ROWS = { first: 0, last: 6 }

/** The prices of the rows that are seen, by the slot's id. Whoever has left the list waits for none. */
export const useSlotPrices = (slots: Slot[]) => {
  const animal = useSelector(getAnimal)
  const marketId = usePriceMarketId()
  const [getSlotPrice] = useLazyGetSlotPriceQuery()
  const [prices, setPrices] = useState<Record<string, ServicePrice | undefined>>({})
  const asked = useRef(new Set<string>())
  const [seen, setSeen] = useState({ slots, ...FIRST_ROWS })
  const { first, last } = seen.slots === slots ? seen : FIRST_ROWS

  useVisitEffect(
    useCallback(() => {
      let isSeen = true
      /** One after the other, from the top. What was asked already, or is being asked, is left out. */
      const load = async () => {
        for (const slot of slots.slice(first, last + 1)) {
          if (!isSeen) return
          if (asked.current.has(slot.id)) continue
          asked.current.add(slot.id)
          await getSlotPrice(slotPriceParams(slot, animal, marketId))
            .unwrap()
            .then(
              price => setPrices(known => ({ ...known, [slot.id]: price })),
              (error: unknown) => {
                asked.current.delete(slot.id) // asked again with the next rows
                Sentry.captureException('Failed to fetch slot price', { extra: { error, slotId: slot.id } })
              },
            )
        }
      }
      void load()
      return () => {
        isSeen = false
      }
    }, [slots, first, last, animal, marketId, getSlotPrice]),
  )

  return { prices, seeRows: (first: number, last: number) => setSeen({ slots, first, last }) }
}
