import { useCallback, useEffect, useRef, useState } from 'react'
import { getFormattedXDaysLater } from '~/packages/localisation'
import { useGetUserQueryState } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import type { SlotsByDay } from '../slot'
import { useLazyGetSlotsQuery } from '../slot-api'

/** In the device's time zone, as the service reads it. */
export const endOfDay = (day: string) => new Date(`${day}T23:59:59`).toISOString()

/** The free times of one day, or of the first day after it that has any. */
export const useNextAvailableTime = (
  animalTypeId: number,
  countryId: number,
  serviceId: number,
  amountOfDays: number,
  selectedDay: string,
  /** Times before it are of no use. */
  startOfWindow: string,
) => {
  const { data: user } = useGetUserQueryState()
  const regionId = (featureConfigurations.services.canBeRegionLocked && user?.usStateId) || undefined
  const [getSlots, { isFetching: loading }] = useLazyGetSlotsQuery()
  const [nextAvailableIndex, setNextAvailableIndex] = useState(0)
  const lastSearch = useRef(0)

  useEffect(
    () => () => {
      lastSearch.current++
    },
    [],
  )

  const fetchSlotWithDate = useCallback(
    (fromDateTime: string, toDateTime: string, vetId?: number) =>
      getSlots({ fromDateTime, toDateTime, countryId, regionId, serviceId, animalTypeId, vetId }).unwrap(),
    [getSlots, countryId, regionId, serviceId, animalTypeId],
  )

  const fetchSlotHandler = useCallback(
    async (vetId?: number): Promise<SlotsByDay | undefined> => {
      const search = ++lastSearch.current
      setNextAvailableIndex(0)
      const getDay = async (day: string) => (await fetchSlotWithDate(startOfWindow, endOfDay(day), vetId))[day]

      const wanted = await getDay(selectedDay)
      if (wanted) return { [selectedDay]: wanted }
      for (let index = 1; index < amountOfDays; index++) {
        if (search !== lastSearch.current) return // nobody waits for it any more
        const day = getFormattedXDaysLater(index)
        const found = await getDay(day)
        if (!found) continue
        if (search === lastSearch.current) setNextAvailableIndex(index)
        return { [day]: found }
      }
    },
    [fetchSlotWithDate, amountOfDays, selectedDay, startOfWindow],
  )

  return { fetchSlotWithDate, fetchSlotHandler, nextAvailableIndex, loading }
}
