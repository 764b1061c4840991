/*
 * Shows the first entry of the list, or nothing while loading or when the list is empty. A custom
 * entry becomes a tool's card, the other kind a HealthCheckCard whose impression is logged by id.
 * The Fade brings the card in, so the cards' own animation is off.
 */
import { useEffect } from 'react'
import type { Animal } from '~/packages/service-access'
import { Fade } from '~/packages/ui-kit/atoms'
import { useLogImpressions } from '~/src/content-cards'
import type { HomeContentCard } from '../home-content-card'
import { CustomHealthToolCard } from './custom-health-tool-card'
import { HealthCheckCard } from './health-check-card'

interface Props {
  cards: HomeContentCard[]
  animal?: Animal
  isLoading?: boolean
  /**
   * Above 1 it asks for the dark card, but CustomHealthToolCard still draws a tool that was used
   * in white.
   */
  servicesNumber?: number
}

/** The only health check that there is for a pet. */
export const SingleHealthCheckContentCardSection = ({
  cards: [item],
  animal,
  isLoading = false,
  servicesNumber = 0,
}: Props) => {
  const { logImpression } = useLogImpressions()
  const card = item?.type === 'from_braze' ? item.card : undefined

  useEffect(() => {
    if (card) logImpression(card.id)
  }, [card, logImpression])

  if (isLoading || !item) return null
  return (
    <Fade delayMs={500}>
      {item.type === 'custom' ? (
        <CustomHealthToolCard
          card={item.tool}
          animal={animal}
          variant={servicesNumber > 1 ? 'dark' : 'white'}
          animated={false}
        />
      ) : (
        <HealthCheckCard card={item.card} animated={false} />
      )}
    </Fade>
  )
}
