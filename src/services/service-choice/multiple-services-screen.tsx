import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper } from '~/packages/ui-kit'
import { BookingPrescriptionInformation } from './booking-prescription-information'
import { ServiceCardWithQuery } from './service-card-with-query'
import { useSelectService } from './use-select-service'

/** Lists what can be booked for a pet. */
export const MultipleServicesScreen = () => {
  const { services, animal } = useRoute<ScreenRoute<'MultipleServices'>>().params
  const { startBookingFlow, isLoading, hasFailed } = useSelectService()

  return (
    <ScrollableShadedWrapper
      testID="MultipleServicesScreen"
      edges={['bottom', 'left', 'right']}
      scrollViewProps={{ bounces: false, overScrollMode: 'never' }}
      isLoading={isLoading}
      hasFailed={hasFailed}
    >
      <View style={tw`gap-3 px-5 pt-2`}>
        <BookingPrescriptionInformation disableDivider />
        {services.map(service => (
          <ServiceCardWithQuery
            key={service.id}
            service={service}
            onPress={() => startBookingFlow({ selectedAnimal: animal, service })}
          />
        ))}
      </View>
    </ScrollableShadedWrapper>
  )
}
