/*
 * Loads the user first, because the calendar needs their countryId, then gives the calendar what
 * to search for and selectSlot to report the chosen time to. The dialog about a time that is taken
 * stands beside the calendar and not inside it, so isTaken alone decides whether it shows.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useGetUserQuery } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { BOOKING_CONFIG } from './booking-config'
import { SlotCalendarContainer } from './slot-calendar-container'
import { useSelectSlot } from './use-select-slot'

/** Where an owner picks a time with a vet. */
export const SelectSlotScreen = () => {
  const { t } = useTranslation()
  const { data: user, error, isFetching, refetch } = useGetUserQuery()
  const { animalTypeId, serviceId, selectSlot, isTaken, closeTakenDialog } = useSelectSlot()

  // The user is asked about before isFetching, so a refetch leaves a calendar that is already
  // there mounted. The spinner is for having no user yet, which includes a retry after a failure.
  return (
    <View testID="SelectSlotScreen" style={tw`flex-1 bg-light`}>
      {user ? (
        <SlotCalendarContainer
          animalTypeId={animalTypeId}
          countryId={user.countryId}
          serviceId={serviceId}
          amountOfDays={BOOKING_CONFIG.AMOUNT_OF_CALENDAR_DATES}
          onSlotSelected={selectSlot}
        />
      ) : isFetching ? (
        <LoadingSpinner fullScreen />
      ) : (
        <LoadFailed testID="SelectSlotRetry" failure={error} onRetry={refetch} />
      )}
      <Dialog
        visible={isTaken}
        testID="SelectAnotherSlotDialog"
        title={t('features.booking.select_another_time')}
        message={t('features.booking.slot_time_not_available')}
        primaryAction={{ text: t('features.booking.got_it_button'), testID: 'GotItButton', onPress: closeTakenDialog }}
      />
    </View>
  )
}
