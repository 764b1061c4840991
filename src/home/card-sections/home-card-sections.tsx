import { Fragment } from 'react'
import type { Animal } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import type { useCheckBrazeCardsVisibility } from '../use-check-braze-cards-visibility'
import { HealthCheckCardsSection } from './health-check-cards-section'
import { SpecialOffersCardsSection } from './special-offers-cards-section'
import type { useHomeContentCards } from './use-home-content-cards'
import { VetTipsContentCardsSection } from './vet-tips-content-cards-section'

type Refs = Omit<ReturnType<typeof useCheckBrazeCardsVisibility>, 'handleScroll'>

interface Props extends Refs {
  animal: Animal
  cards: ReturnType<typeof useHomeContentCards>
  servicesNumber: number
  isLoading: boolean
}

/** Checks, offers and tips for the pet, in the edition's order. */
export const HomeCardSections = ({
  animal,
  cards,
  servicesNumber,
  isLoading,
  specialOffersRef,
  vetTipsRef,
  healthCheckCardsRef,
}: Props) => {
  const section = { animal, isLoading }
  const drawn = {
    HealthCheck: (
      <HealthCheckCardsSection
        ref={healthCheckCardsRef}
        cards={cards.targetedHealthCheckCards}
        servicesNumber={servicesNumber}
        {...section}
      />
    ),
    SpecialOffers: (
      <SpecialOffersCardsSection
        ref={specialOffersRef}
        cards={cards.targetedSpecialOfferCards}
        enableShowAllButton={cards.specialOfferCards.length > 1}
        {...section}
      />
    ),
    VetTips: (
      <VetTipsContentCardsSection
        ref={vetTipsRef}
        cards={cards.targetedVetTipsCards}
        enableShowAllButton={cards.vetTipsCards.length > 1}
        {...section}
      />
    ),
  }
  return featureConfigurations.homeScreen.cardSectionOrder.map(key => <Fragment key={key}>{drawn[key]}</Fragment>)
}
