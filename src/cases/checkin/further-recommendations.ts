import type { CheckinCardType, CheckinRecommendation } from './checkin-record'
import type { CheckinFlowState } from './checkin-flow-slice'

const cardTypes: readonly string[] = ['articles', 'offer', 'food'] satisfies CheckinCardType[]

const isKnown = (type: string): type is CheckinCardType => cardTypes.includes(type)

/** What the service recommends after the owner's answers. */
export const findRecommendations = ({
  data,
  symptoms,
  assistance,
}: Pick<CheckinFlowState, 'data' | 'symptoms' | 'assistance'>): CheckinRecommendation[] => {
  const { cards, outcomeBranches } = data?.outcomes ?? {}
  if (!symptoms || !cards || !outcomeBranches) return []
  const branch = outcomeBranches[symptoms]
  const types = Array.isArray(branch) ? branch : (assistance && branch?.[assistance]) || []
  return types.filter(isKnown).map(type => ({ ...cards[type], type }))
}
