import { View } from 'react-native'
import type { Appointment } from '~/packages/constants'
import { formatToStringDate, useTranslation } from '~/packages/localisation'
import { Button, SummaryRows } from '~/packages/ui-kit/molecules'
import { useTriggerPostConsultation } from '~/src/consultation'
import { AppointmentCancel } from '../cancellation/appointment-cancel'
import { isStillAhead } from '../cancellation/is-still-ahead'

export const BookedAppointmentDetails = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation()
  const { id, animal, booking, service, slot } = appointment
  const { shouldShowRatingModal, openPostConsultation } = useTriggerPostConsultation({ appointmentId: id })
  const mayBeCancelled = isStillAhead(appointment)

  return (
    <View testID="CaseAppointment">
      <SummaryRows
        rows={[
          { label: t('global.pet'), value: animal.name },
          { label: t('global.veterinarian_short'), value: booking?.veterinary?.displayName },
          { label: t('global.time_and_date'), value: booking && formatToStringDate(booking.dateTime) },
          { label: t('global.length'), value: slot && t('global.time_min_short', { time: slot.duration }) },
          { label: t('global.service'), value: service?.name },
        ]}
      />
      {shouldShowRatingModal && (
        <Button
          testID="RateAppointmentButton"
          type="secondary"
          text={t('features.appointments.rate_appointment')}
          onPress={openPostConsultation}
          extraContainerStyle="mt-6"
        />
      )}
      {booking && mayBeCancelled && <AppointmentCancel appointment={appointment} bookingDateTime={booking.dateTime} />}
    </View>
  )
}
