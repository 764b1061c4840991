import { renderHook } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { createMockAnimal } from '~/packages/service-access/fixtures'
import type { BodyConditionResult, DentalResult, ResultCard } from './result-card'
import { useGetResultCardsForBodyConditionScore } from './use-get-result-cards-for-body-condition-score'
import { useGetResultCardsForDentalAssessment } from './use-get-result-cards-for-dental-assessment'

const animal = createMockAnimal({ name: 'Biscuit' })
const [GB, SE, NO, DK] = [826, 752, 578, 208]

const optionsOf = (cards: ResultCard[]) =>
  cards.flatMap(card => (card.type === 'recommendations' ? card.options : [])).map(({ key }) => key.split('_')[1])

beforeAll(() => i18n.changeLanguage('en_GB'))

test.each<[DentalResult, number, string[]]>([
  ['needs_attention', SE, ['consultation', 'shop', 'guide']],
  ['healthy', SE, ['shop', 'guide', 'consultation']],
  ['early_signs', GB, ['guide', 'consultation']],
  ['needs_attention', DK, ['consultation']],
])('what follows teeth with the result "%s" in market %s', (result, countryId, options) => {
  const { getResultCardsForDentalAssessment } = renderHook(useGetResultCardsForDentalAssessment).result.current
  const cards = getResultCardsForDentalAssessment({ tool: 'dental_assessment_dog', result, animal, countryId })
  expect(cards.map(({ type }) => type)).toEqual(['result', 'advice', 'recommendations'])
  expect(optionsOf(cards)).toEqual(options)
})

test.each<[BodyConditionResult, number, number, string[]]>([
  ['underweight', GB, 3, ['weight', 'consultation']],
  ['underweight', SE, 3, ['guide', 'weight', 'food', 'consultation']],
  ['healthy_weight', NO, 2, ['weight', 'consultation']],
  ['overweight', NO, 3, ['guide', 'weight', 'consultation']],
])('what follows the body condition "%s" in market %s', (result, countryId, count, options) => {
  const { getResultCardsForBodyConditionScore } = renderHook(useGetResultCardsForBodyConditionScore).result.current
  const lastPerformedAt = '7 March 2026'
  const evaluated = { result, animal, countryId, locale: 'en_GB', lastPerformedAt }
  const cards = getResultCardsForBodyConditionScore(evaluated)
  expect(cards).toHaveLength(count)
  expect(optionsOf(cards)).toEqual(options)
  expect(cards.filter(({ header }) => header.includes(lastPerformedAt))).toEqual([cards[0]])
  expect(JSON.stringify(cards)).not.toMatch(/\{\{|features\./)
})
