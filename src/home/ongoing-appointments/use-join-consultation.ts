import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import type { Appointment } from '~/packages/constants'
import { useGetAppointmentDetailsQuery } from '~/packages/service-access'
import { joinCall, type CallDispatch } from '~/src/consultation'

const FRESH_SECONDS = 30

/** Leads into the video room of a consultation that runs. */
export const useJoinConsultation = ({ id: appointmentId, booking }: Appointment) => {
  const dispatch = useDispatch<CallDispatch>()
  const navigation = useNavigation()
  const { data: details } = useGetAppointmentDetailsQuery(appointmentId, { refetchOnMountOrArgChange: FRESH_SECONDS })

  return () => {
    const petType = details?.animal.animalType.key ?? 'unknown'
    handleEventTracker('join_consultation_click', {
      appointment_id: String(appointmentId),
      pet_type: petType,
      service_type: details?.service.name,
      insurance_partner: details?.animal.insuranceCompany?.name,
    })
    const call = dispatch(joinCall(booking?.veterinary.displayName))
    navigation.navigate('VideoRoom', { appointmentId, petType, call })
  }
}
