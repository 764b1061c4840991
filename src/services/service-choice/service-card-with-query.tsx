import { useRoute } from '@react-navigation/native'
import type { ScreenRoute } from '~/packages/navigation'
import { UserProvider, useUserContext } from '~/packages/providers'
import { formatPrice } from '../format-price'
import type { Service } from '../service'
import { useGetServicePriceQuery } from '../services-api'
import { ServiceCard } from './service-card'

interface Props {
  service: Service
  onPress: () => void
}

const PricedCard = ({ service, onPress }: Props) => {
  const { animal } = useRoute<ScreenRoute<'MultipleServices'>>().params
  const { countryId } = useUserContext().user
  const { currentData: price, isFetching } = useGetServicePriceQuery(
    { service: service.id, animal: animal.id, country: countryId },
    { refetchOnMountOrArgChange: true },
  )

  return (
    <ServiceCard
      title={service.name}
      description={service.mobileDescription}
      highlighted={service.order === 1}
      price={formatPrice(price)}
      isFreeService={price?.amount === 0}
      loading={isFetching}
      onPress={onPress}
    />
  )
}

/** A service with its lowest price in the owner's own market. */
export const ServiceCardWithQuery = (props: Props) => (
  <UserProvider screenName="ServiceCardWithQuery">
    <PricedCard {...props} />
  </UserProvider>
)
