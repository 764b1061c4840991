/*
 * Sets up the three full lists of content cards, for special offers, vet tips and health checks,
 * by giving CardListScreen a feed, a row, an empty text and a test name.
 */
import { HealthCheckCard } from '~/src/pet-health-tools'
import { SpecialOfferCard } from '../card-sections/special-offer-card'
import { VetTipCard } from '../card-sections/vet-tip-card'
import { CardListScreen, rowOf } from './card-list-screen'

/**
 * The rows are built here once, so that their component types stay the same between renders.
 */
const SpecialOfferRow = rowOf(SpecialOfferCard)
const VetTipRow = rowOf(VetTipCard)
const HealthCheckRow = rowOf(HealthCheckCard)

export const SeeAllSpecialOffersScreen = () => (
  <CardListScreen
    testID="SeeAllSpecialOffersScreen"
    feed="specialOfferCards"
    Row={SpecialOfferRow}
    emptyText="features.home.special_offers.not_available"
  />
)

export const SeeAllVetTipsScreen = () => (
  <CardListScreen
    testID="SeeAllVetTipsScreen"
    feed="vetTipsCards"
    Row={VetTipRow}
    emptyText="features.home.special_offers.not_available"
    isLoadingFirst
  />
)

export const SeeAllHealthChecksScreen = () => (
  <CardListScreen
    testID="SeeAllHealthChecksScreen"
    feed="healthCheckCards"
    Row={HealthCheckRow}
    emptyText="features.home.health_check.not_available"
  />
)
