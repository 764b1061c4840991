import type { Appointment } from '~/packages/constants'
import type { Animal } from '~/packages/service-access'

/** An appointment that runs now. */
export interface OngoingAppointment {
  appointment: Appointment
  animal: Animal
}

/** By then the vet has had time to call. */
const BEGINS_AFTER_SECONDS = 30

const isOngoing = ({ booking, slot, endedAt }: Appointment) => {
  const start = Date.parse(booking?.dateTime ?? '')
  const end = start + (slot?.duration ?? NaN) * 60_000
  const now = Date.now()
  return !endedAt && Math.trunc((now - start) / 1000) > BEGINS_AFTER_SECONDS && now < end
}

/** What runs now for these pets, and the first of them; nothing while all is quiet. */
export const getOngoingAppointments = (animals: Animal[]) => {
  const ongoingAppointments = animals
    .filter(({ inQueue }) => !inQueue)
    .flatMap((animal): OngoingAppointment[] => {
      // Pets fresh from the insurer come without their lists.
      const appointments = (animal.appointments as Appointment[] | undefined) ?? []
      return appointments.filter(isOngoing).map(appointment => ({ appointment, animal }))
    })
  const [first] = ongoingAppointments
  return first && { ongoingAppointments, firstOngoingAnimal: first.animal }
}

export const getOngoingAppointmentsForAnimal = (animal: Animal) =>
  getOngoingAppointments([animal])?.ongoingAppointments.map(({ appointment }) => appointment) ?? []

/** A chat goes on in its case; a video call is joined from Home. */
export const isVideoCall = ({ service }: Appointment) => service.channel !== 'chat'
