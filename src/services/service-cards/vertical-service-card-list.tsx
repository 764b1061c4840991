import { View } from 'react-native'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import type { Service } from '../service'
import { ServiceCardWithQuery } from './service-card-with-query'

interface Props {
  services: Service[]
  animal: Animal
  onServiceSelected: (service: Service) => void
  /** The cards of the cases stand above and come first. */
  activeCasesNumber?: number
}

export const VerticalServiceCardList = ({ services, animal, onServiceSelected, activeCasesNumber = 0 }: Props) => (
  <View testID="ServiceCardListVerticalContainer" style={tw`gap-3`}>
    {services.map((service, index) => (
      <Fade key={service.id} delayMs={(index + activeCasesNumber + 1) * 100}>
        <ServiceCardWithQuery
          service={service}
          animal={animal}
          index={index}
          onPress={() => onServiceSelected(service)}
        />
      </Fade>
    ))}
  </View>
)
