import { View } from 'react-native'
import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { SectionHeading } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'
import type { Service } from '../service'
import { VerticalServiceCardList } from './vertical-service-card-list'

interface Props {
  services: Service[]
  animal: Animal
  onServiceSelected: (service: Service) => void
  upcomingAppointments: Appointment[]
  ongoingAppointments: Appointment[]
  showSectionTitle?: boolean
  activeCasesNumber?: number
}

/** What can still be booked for the pet: a service that is booked already is left out. */
export const ServiceCardList = ({
  services,
  animal,
  onServiceSelected,
  upcomingAppointments,
  ongoingAppointments,
  showSectionTitle = false,
  activeCasesNumber = 0,
}: Props) => {
  const { t } = useTranslation()
  const bookedKeys = [...upcomingAppointments, ...ongoingAppointments].map(({ service }) => service.key)
  const servicesLeft = services.filter(({ key }) => !bookedKeys.includes(key))
  if (servicesLeft.length === 0) return null

  return (
    <View testID="ServiceCardListContainer" style={tw`mb-2 mt-4 gap-3`}>
      {showSectionTitle && (
        <Fade delayMs={activeCasesNumber * 100}>
          <SectionHeading text={t('features.home.service_selection_header', { animalName: animal.name })} />
        </Fade>
      )}
      <VerticalServiceCardList
        services={servicesLeft}
        animal={animal}
        onServiceSelected={onServiceSelected}
        activeCasesNumber={activeCasesNumber}
      />
    </View>
  )
}
