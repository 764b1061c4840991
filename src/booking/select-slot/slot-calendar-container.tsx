/*
 * Joins the strip of days, the list of times and two dialogs around useSlotCalendar, which holds
 * the state. The settings go into that hook, its index, slots and flags come back and are handed
 * down as props, and presses return to it through chooseDay and chooseSlot. A failed load puts a
 * retry in the place of the list and its footer, so that it isn't mistaken for a day without
 * times.
 */
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { resetToHome, useLater } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { LoadingBar } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { SameVetToggle } from './same-vet-toggle'
import { SLOT_PILL_STEP, SlotDatePicker } from './slot-date-picker'
import { SlotList } from './slot-list'
import { SlotListFooter } from './slot-list-footer'
import { useSlotCalendar, type CalendarSettings } from './use-slot-calendar'

/** The days, and the times of the chosen one. */
export const SlotCalendarContainer = (settings: CalendarSettings) => {
  const { t } = useTranslation()
  const later = useLater()
  const strip = useRef<ScrollView>(null)
  const calendar = useSlotCalendar(settings)
  // An index of 0 has to mean that no later day with times is known, because the footer gets its
  // date only when the index is truthy. A -1 would pass as a day that was found.
  const { selectedIndex, slots, nextAvailableIndex, nextAvailableDate, chooseDay, closeEmptyDialog } = calendar

  // For moves that start outside the strip, where the pill of the new day may be out of sight; a
  // press on a pill calls chooseDay alone. Day 3 scrolls to 3 * 80 = 240, which is exact only as
  // long as the pills before it have the minimum width.
  const goToDay = (index: number) => {
    strip.current?.scrollTo({ x: index * SLOT_PILL_STEP, animated: true })
    chooseDay(index)
  }

  return (
    <SafeAreaView edges={['left', 'right']} style={tw`flex-1`} testID="SlotCalendarContainer">
      {calendar.hasPreviousVet && (
        <SameVetToggle showSameVetSlots={calendar.showSameVetSlots} onValueChange={calendar.changeSameVet} />
      )}
      <SlotDatePicker
        dayCount={settings.amountOfDays}
        scrollRef={strip}
        selectedDateIndex={selectedIndex}
        onDateSelected={(_day, index) => chooseDay(index)}
      />
      <LoadingBar testID="SlotListLoader" isLoading={calendar.isLoading || calendar.isBooking} />
      {calendar.hasFailed ? (
        <LoadFailed testID="SlotListRetry" failure={calendar.failure} onRetry={calendar.retry} />
      ) : (
        <SlotList
          slots={slots}
          isFetching={calendar.isLoading}
          onSlotSelected={calendar.chooseSlot}
          footer={
            <SlotListFooter
              hasTimes={slots.length > 0}
              isLastDay={selectedIndex >= settings.amountOfDays - 1}
              nextAvailableDate={nextAvailableIndex ? nextAvailableDate : undefined}
              onPressNextDay={() => goToDay(selectedIndex + 1)}
              onPressNextAvailable={() => goToDay(nextAvailableIndex)}
            />
          }
        />
      )}
      <Dialog
        visible={calendar.emptyDialog === 'today'}
        testID="NoSlotAvailableTodayDialog"
        title={t('features.booking.slot.no_available_times_today')}
        message={t('features.booking.slot.next_available_time_at', { date: nextAvailableDate })}
        primaryAction={{
          text: t('features.booking.slot.go_to_next_available_time'),
          testID: 'GoToNextAvailableTimeDialogButton',
          onPress: () => {
            closeEmptyDialog()
            goToDay(nextAvailableIndex)
          },
        }}
      />
      <Dialog
        visible={calendar.emptyDialog === 'all-days'}
        testID="NoSlotAvailableDialog"
        title={t('features.booking.slot.currently_no_slots')}
        message={t('features.booking.slot.currently_no_slots_caption')}
        primaryAction={{
          text: t('features.booking.got_it_button'),
          testID: 'NoSlotAvailableDialogButton',
          // Leaving is handed to later and not done at once, so that the dialog can be taken down
          // before the screen under it goes away.
          onPress: () => {
            closeEmptyDialog()
            later(10, resetToHome)
          },
        }}
      />
    </SafeAreaView>
  )
}
