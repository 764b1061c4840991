import { Config, type Appointment } from '~/packages/constants'
import type { Animal } from './animal'

export const getAnimalById = (pets: Animal[], id: number) => pets.find(pet => pet.id === id)

/** In the insurer's edition only the pets that it insures can be chosen. */
export const getIsAnimalDisabled = ({ insuranceCompany, inQueue }: Animal) =>
  Config.NAME === 'Grelland' && (!insuranceCompany?.name.toLowerCase().includes('grelland') || inQueue === undefined)

const timeOf = ({ booking }: Appointment) => (booking ? Date.parse(booking.dateTime) : NaN)

/** Newest first. Appointments without a booked time have no place in the order. */
export const sortAppointmentsByDate = (appointments: Appointment[]) =>
  appointments.filter(appointment => !Number.isNaN(timeOf(appointment))).sort((a, b) => timeOf(b) - timeOf(a))

/** The pet whose latest appointment is the newest of all. */
export const getMostRecentAnimalIdByAppointmentsDate = (pets: Animal[]) => {
  const latest = pets.flatMap(({ id, appointments }) => {
    const [newest] = sortAppointmentsByDate(appointments)
    return newest ? { id, time: timeOf(newest) } : []
  })
  return latest.sort((a, b) => b.time - a.time)[0]?.id ?? null
}

/** The pet with which a screen opens: the one chosen last, else the one seen by a vet last, else the one added last. */
export const findPreselectedPet = (pets: Animal[], storedId?: number) => {
  const choosable = pets.filter(pet => !getIsAnimalDisabled(pet))
  return [storedId, getMostRecentAnimalIdByAppointmentsDate(choosable), choosable.at(-1)?.id]
    .map(id => (id ? getAnimalById(choosable, id) : undefined))
    .find(Boolean)
}
