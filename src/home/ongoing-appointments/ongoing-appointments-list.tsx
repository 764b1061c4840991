import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'
import { OngoingAppointmentListItem } from './ongoing-appointment-list-item'
import { getOngoingAppointments, isVideoCall } from './ongoing-appointments'

export const OngoingAppointmentsListDivider = () => (
  <ListItemDivider marginLeft="minor" marginRight="minor" extraStyle="mb-4 mt-2" />
)

/** The video consultations that run now, above all else. */
export const OngoingAppointmentsList = ({ animals }: { animals: Animal[] }) => {
  const calls = getOngoingAppointments(animals)?.ongoingAppointments.filter(({ appointment }) =>
    isVideoCall(appointment),
  )
  if (!calls?.length) return null
  return (
    <Fade testID="OngoingAppointmentsList" style={tw`overflow-hidden`}>
      {calls.map(({ appointment, animal }) => (
        <OngoingAppointmentListItem key={appointment.id} appointment={appointment} animal={animal} />
      ))}
      <OngoingAppointmentsListDivider />
    </Fade>
  )
}
