/*
 * Works out the recommended cards from the record and the owner's answers. The first answer picks
 * a branch, the wish may narrow it, and each known type in it is joined with its card. The result
 * keeps the branch's order.
 */
import type { CheckinCardType, CheckinRecommendation } from './checkin-record'
import type { CheckinFlowState } from './checkin-flow-slice'

/**
 * Typed as plain strings so that `includes` accepts any type the service sends, while `satisfies`
 * still checks the entries.
 */
const cardTypes: readonly string[] = ['articles', 'offer', 'food'] satisfies CheckinCardType[]

const isKnown = (type: string): type is CheckinCardType => cardTypes.includes(type)

/** How many tips and offers the application has itself. */
interface OwnCards {
  vetTipsCount: number
  specialOffersCount: number
}

const findList = (type: CheckinCardType, { vetTipsCount, specialOffersCount }: OwnCards) => {
  if (type === 'articles' && vetTipsCount > 0) return 'SeeAllVetTipsScreen'
  return type === 'offer' && specialOffersCount > 0 ? 'SeeAllSpecialOffersScreen' : undefined
}

/** What the service recommends after the owner's answers. */
export const findRecommendations = ({
  data,
  symptoms,
  assistance,
  ...own
}: Pick<CheckinFlowState, 'data' | 'symptoms' | 'assistance'> & OwnCards): CheckinRecommendation[] => {
  const { cards, outcomeBranches } = data?.outcomes ?? {}
  if (!symptoms || !cards || !outcomeBranches) return []
  const branch = outcomeBranches[symptoms]
  // A plain list holds whatever the wish. Otherwise the wish picks the list, and no wish, or one
  // without a list, gives none.
  const types = Array.isArray(branch) ? branch : (assistance && branch?.[assistance]) || []
  return types.filter(isKnown).map(type => {
    const { url, ...card } = cards[type] ?? {}
    const navigationScreen = findList(type, own)
    // An entry gets either a screen or the link, never both. A known type without a card still
    // appears, with an undefined `url`.
    return { ...card, type, ...(navigationScreen ? { navigationScreen } : { url }) }
  })
}
