import { useEffect } from 'react'
import type { Animal } from '~/packages/service-access'
import { Fade } from '~/packages/ui-kit/atoms'
import { useLogImpressions } from '~/src/home'
import { HealthCheckCard } from './health-check-card'
import type { HomeContentCard } from './home-content-card'

interface Props {
  cards: HomeContentCard[]
  animal?: Animal
  isLoading?: boolean
  servicesNumber?: number
}

/** The only health check that there is for a pet. */
export const SingleHealthCheckContentCardSection = ({ cards: [item], isLoading = false }: Props) => {
  const { logImpression } = useLogImpressions()
  const card = item?.type === 'from_braze' ? item.card : undefined

  useEffect(() => {
    if (card) logImpression(card.id)
  }, [card, logImpression])

  if (isLoading || !card) return null
  return (
    <Fade delayMs={500}>
      <HealthCheckCard card={card} animated={false} />
    </Fade>
  )
}
