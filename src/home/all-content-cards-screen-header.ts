import { t, type PlainTextKey } from '~/packages/localisation'
import { createHeader } from '~/packages/navigation'
import { colors } from '~/packages/theme'

const titles = {
  'special-offers': 'features.home.special_offers.all_offers_title',
  'vet-tips': 'features.home.vet_tips.vet_tips_title',
  'health-checks': 'features.home.health_check.all_health_checks_title',
} satisfies Record<string, PlainTextKey>

/** The lists open from Home, to which the arrow returns, and from a screen that wants the owner back. */
export const createAllContentCardsScreenHeader = (
  { params }: { params?: { disableGoBackScreen?: boolean } },
  kind: keyof typeof titles,
) =>
  createHeader({
    title: t(titles[kind]),
    showBackButton: true,
    popBack: !params?.disableGoBackScreen,
    headerBackground: colors.main,
  })
