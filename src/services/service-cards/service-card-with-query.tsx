import { usePriceMarketId, type Animal } from '~/packages/service-access'
import { formatPrice } from '../format-price'
import type { Service } from '../service'
import { useGetServicePriceQuery } from '../services-api'
import { ServiceCard } from './service-card'

interface Props {
  service: Service
  animal: Animal
  onPress: () => void
  index: number
}

/** A service with its lowest price for the pet. */
export const ServiceCardWithQuery = ({ service, animal, onPress, index }: Props) => {
  const country = usePriceMarketId()
  const { currentData: price, isFetching } = useGetServicePriceQuery(
    { service: service.id, animal: animal.id, country },
    { refetchOnMountOrArgChange: true, skip: animal.id === 0 },
  )

  return (
    <ServiceCard
      title={service.proactive_title || service.name}
      highlighted={service.order === 1}
      loading={isFetching}
      price={formatPrice(price)}
      isFreeService={price?.amount === 0 && !!price.discounts?.length}
      iconKey={service.key}
      index={index}
      onPress={onPress}
    />
  )
}
