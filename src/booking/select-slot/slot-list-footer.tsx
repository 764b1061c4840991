/*
 * Closes the list of a day with one of three endings, tried in order: a button to the next day, a
 * notice with the date of the next day that has times, or a plain text. It does no searching or
 * moving itself; the caller supplies the date and handles both presses.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

interface Props {
  hasTimes: boolean
  isLastDay: boolean
  /** Of the next day with times, when the day that was asked for has none. */
  nextAvailableDate?: string
  onPressNextDay: () => void
  onPressNextAvailable: () => void
}

/** Where it goes on from the end of a day. */
export const SlotListFooter = ({
  hasTimes,
  isLastDay,
  nextAvailableDate,
  onPressNextDay,
  onPressNextAvailable,
}: Props) => {
  const { t } = useTranslation()

  if (hasTimes && !isLastDay)
    return (
      <View style={tw`px-6 py-3`}>
        <Button
          type="tertiary"
          text={t('features.booking.go_to_next_day')}
          testID="NextDateButton"
          onPress={onPressNextDay}
        />
      </View>
    )

  // The date counts only when the day is empty. A day with times never gets here unless it is the
  // last one, and then hasTimes rules this ending out.
  if (!hasTimes && nextAvailableDate)
    return (
      <View style={tw`gap-2 px-6 py-8`}>
        <Typography type="primary" textAlign="center" text={t('features.booking.slot.no_available_times')} />
        <Typography
          type="body"
          textAlign="center"
          text={t('features.booking.slot.next_available_time_at', { date: nextAvailableDate })}
        />
        <Button
          type="tertiary"
          text={t('features.booking.slot.go_to_next_available_time')}
          testID="GoToNextAvailableTimeButton"
          onPress={onPressNextAvailable}
        />
      </View>
    )

  // Two cases end here: an empty day with no later date known, and the last day even when it has
  // times, since no day follows. With ten days that is index 9.
  return (
    <View style={tw`px-6 py-8`}>
      <Typography textAlign="center" text={t('features.booking.slot.empty_state')} testID="SlotEmptyState" />
    </View>
  )
}
