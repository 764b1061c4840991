import type { Appointment } from '~/packages/constants'
import type { Animal } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import type { Service } from '../service'
import { ServiceCardList } from './service-card-list'
import { ServiceCardListDisabled } from './service-card-list-disabled'
import { ServiceCardListLoader } from './service-card-list-loader'

interface Props {
  /** The home screen still draws its skeleton. */
  contentLoading?: boolean
  /** A choice is on its way. */
  loadingSpinner?: boolean
  animal: Animal
  services: Service[]
  onServiceSelected: (service: Service) => void
  hasAnimals: boolean
  isLoadingAnimals?: boolean
  showSectionTitle?: boolean
  ongoingAppointments?: Appointment[]
  activeCasesNumber?: number
}

/** What can be booked for a pet; a preview of it for owners who have none. */
export const ServiceSelection = ({
  contentLoading = false,
  loadingSpinner = false,
  hasAnimals,
  isLoadingAnimals = false,
  ongoingAppointments = [],
  animal,
  ...list
}: Props) => {
  // Pets fresh from the insurer come without their lists.
  const upcomingAppointments = (animal.upcomingAppointments as Appointment[] | undefined) ?? []
  const isBooked = upcomingAppointments.length > 0 || ongoingAppointments.length > 0 || !!animal.inQueue

  if (contentLoading || (isBooked && !featureConfigurations.services.multipleBookingsPerPet)) return null
  if (!hasAnimals && !isLoadingAnimals) return <ServiceCardListDisabled />
  return (
    <Fade>
      {loadingSpinner && <ServiceCardListLoader />}
      <ServiceCardList
        {...list}
        animal={animal}
        upcomingAppointments={upcomingAppointments}
        ongoingAppointments={ongoingAppointments}
      />
    </Fade>
  )
}
