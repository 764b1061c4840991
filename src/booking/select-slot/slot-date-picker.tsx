/*
 * Draws a horizontal strip with one pill for each day, today being index 0, and reports a press as
 * the formatted day together with its index. Both the chosen index and the scroll ref belong to
 * the caller, who can therefore move the strip itself. Names and dates are worked out while
 * drawing, so after midnight the same index stands for the following day.
 */
import type { RefObject } from 'react'
import { ScrollView } from 'react-native'
import {
  formatDayMonth,
  getDeviceTimeZone,
  getFormattedXDaysLater,
  getPrettifiedDay,
  getXDaysLater,
  getXDaysLaterUTC,
} from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { tw } from '~/packages/theme'
import { useColumnMargin } from '~/packages/ui-kit'
import { Pill, Touchable } from '~/packages/ui-kit/atoms'

/** From one pill to the next, where their names are short. */
export const SLOT_PILL_STEP = 80

interface Props {
  dayCount: number
  scrollRef: RefObject<ScrollView | null>
  selectedDateIndex: number
  onDateSelected: (day: string, index: number) => void
}

/** "Today", "Tomorrow", "14 Mar" */
const nameDay = (index: number) => {
  if (index < 2) return getPrettifiedDay(index)
  const date = getXDaysLater(index)
  const timezone = getDeviceTimeZone()
  try {
    return formatDayMonth(date, undefined, timezone)
  } catch (error) {
    // A runtime that doesn't know the device's time zone throws on formatting. The error is
    // reported with the date and zone, and the day is formatted again without a zone, so that one
    // odd setting doesn't take the whole strip down.
    const deviceDate = getXDaysLaterUTC(index)
    Sentry.captureException('FormatDayMonth error', { extra: { error, deviceDate, timezone } })
    return formatDayMonth(date)
  }
}

export const SlotDatePicker = ({ dayCount, scrollRef, selectedDateIndex, onDateSelected }: Props) => (
  <ScrollView
    ref={scrollRef}
    horizontal
    showsHorizontalScrollIndicator={false}
    testID="SlotDatePicker"
    style={tw`h-15 shrink-0 grow-0`}
    // It begins above the times, and may run to the edge of a wide window.
    contentContainerStyle={[tw`items-center gap-2 px-6`, { marginLeft: useColumnMargin() }]}
  >
    {Array.from({ length: dayCount }, (_, index) => {
      const name = nameDay(index)
      const isSelected = index === selectedDateIndex
      // The variant is part of the test ID too, so the chosen first pill is "label-Today-active",
      // and tests find the chosen day by that ending.
      const variant = isSelected ? 'active' : 'default'
      return (
        <Touchable
          key={index}
          testID={`label-${name}-${variant}`}
          accessibilityRole="button"
          aria-selected={isSelected}
          onPress={() => onDateSelected(getFormattedXDaysLater(index), index)}
          style={tw`min-h-11 min-w-18 justify-center`}
        >
          <Pill
            text={name}
            variant={variant}
            containerStyle="self-stretch px-4"
            textStyle={isSelected ? '' : 'text-black-1'}
          />
        </Touchable>
      )
    })}
  </ScrollView>
)
