import { useCallback, useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { formatDayLongMonth, getFormattedXDaysLater, getRemainingTime, getXDaysLater } from '~/packages/localisation'
import { useVisitEffect } from '~/packages/navigation'
import { useOneAtATime } from '~/packages/ui-kit'
import { getAppointment, setAppointment } from '~/src/services'
import { isToday } from '../days'
import type { Slot, SlotsByDay } from '../slot'
import { endOfDay, useNextAvailableTime } from './use-next-available-time'

export interface CalendarSettings {
  animalTypeId: number
  countryId: number
  serviceId: number
  /** From today on. */
  amountOfDays: number
  /** While it runs no other time can be chosen. */
  onSlotSelected: (slot: Slot) => unknown
}

/** Which times the owner wants to see. */
interface Wanted {
  day: string
  /** How many days from today. */
  index: number
  /** Times before it are of no use. */
  from: string
  isSameVet: boolean
  /** Goes on to the next day that has times. */
  isSearch: boolean
}

const noSlots: Slot[] = []

const startOfDay = (day: string) => {
  const start = isToday(day) ? new Date() : new Date(`${day}T00:00:00`)
  start.setSeconds(0, 0)
  return start.toISOString()
}

const wantDay = (index: number, isSameVet: boolean, isSearch = false): Wanted => {
  const day = getFormattedXDaysLater(index)
  return { day, index, from: startOfDay(day), isSameVet, isSearch }
}

const TURN_MS = 1000

/** After midnight the chosen day goes by another name. Only yesterday gives way, to today. */
const followCalendar = (wanted: Wanted) => {
  if (getFormattedXDaysLater(wanted.index) === wanted.day) return wanted
  let { index } = wanted
  while (index > 0 && getFormattedXDaysLater(index) !== wanted.day) index--
  return wantDay(index, wanted.isSameVet, wanted.isSearch)
}

const trackShownTimes = (found: SlotsByDay) => {
  const [[day, slots] = []] = Object.entries(found)
  const first = day && isToday(day) ? slots?.[0] : undefined
  handleEventTracker('slot_selection_shown', first && { next_slot_wait_time: getRemainingTime(first.dateTime).min })
}

/** The days and times that can be booked, and how the owner goes through them. */
export const useSlotCalendar = ({
  animalTypeId,
  countryId,
  serviceId,
  amountOfDays,
  onSlotSelected,
}: CalendarSettings) => {
  const dispatch = useDispatch()
  const appointment = useSelector(getAppointment)
  const { previousVet } = appointment
  const previousVetId = previousVet?.id
  const [wanted, want] = useState(() => wantDay(0, previousVet?.active ?? false, true))
  const [answer, setAnswer] = useState<{ to?: Wanted; slots?: SlotsByDay; failure?: unknown }>({})
  const [emptyDialog, setEmptyDialog] = useState<'today' | 'all-days'>()

  const { fetchSlotHandler, fetchSlotWithDate, nextAvailableIndex } = useNextAvailableTime(
    animalTypeId,
    countryId,
    serviceId,
    amountOfDays,
    wanted.day,
    wanted.from,
  )

  useEffect(() => {
    let isWanted = true
    const vetId = wanted.isSameVet ? previousVetId : undefined
    const load = async () => {
      if (!wanted.isSearch) return fetchSlotWithDate(wanted.from, endOfDay(wanted.day), vetId)
      const found = await fetchSlotHandler(vetId)
      if (!isWanted) return
      if (found) trackShownTimes(found)
      // Who wants to see the same vet again can still look at the others' times.
      if (previousVetId === undefined && !found?.[wanted.day]) setEmptyDialog(found ? 'today' : 'all-days')
      return found
    }
    load().then(
      slots => isWanted && setAnswer({ to: wanted, slots }),
      (failure: unknown) => isWanted && setAnswer({ to: wanted, failure }),
    )
    return () => {
      isWanted = false
    }
  }, [wanted, previousVetId, fetchSlotHandler, fetchSlotWithDate])

  useVisitEffect(
    useCallback(() => {
      const follow = () => want(followCalendar)
      follow()
      const timer = setInterval(follow, TURN_MS)
      return () => clearInterval(timer)
    }, []),
  )

  const chooseDay = (index: number) => want(wantDay(index, wanted.isSameVet))

  const [chooseSlot, isBooking] = useOneAtATime(async (slot: Slot) => {
    // The end of the booking tells whether the same vet was kept.
    if (previousVet)
      dispatch(setAppointment({ ...appointment, previousVet: { id: previousVet.id, active: wanted.isSameVet } }))
    await onSlotSelected(slot)
  })

  const isLoading = answer.to !== wanted
  return {
    selectedIndex: wanted.index,
    slots: (!isLoading && answer.slots?.[wanted.day]) || noSlots,
    isLoading,
    isBooking,
    hasFailed: !isLoading && !!answer.failure,
    failure: answer.failure,
    retry: () => want({ ...wanted }),
    hasPreviousVet: previousVet !== undefined,
    showSameVetSlots: wanted.isSameVet,
    changeSameVet: (isSameVet: boolean) => want(wantDay(0, isSameVet, true)),
    nextAvailableIndex,
    nextAvailableDate: formatDayLongMonth(getXDaysLater(nextAvailableIndex)),
    emptyDialog,
    closeEmptyDialog: () => setEmptyDialog(undefined),
    chooseDay,
    chooseSlot,
  }
}
