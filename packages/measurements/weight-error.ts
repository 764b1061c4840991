import type { PlainTextKey } from '~/packages/localisation'
import { ANIMAL_CONFIG } from '~/packages/service-access'
import { readTypedNumber } from './typed-number'

export const isValidWeight = (text: string) => readTypedNumber(text) !== undefined

/** What is wrong with a typed weight; an empty field is not wrong yet. */
export const findWeightError = (text: string, grams?: number): PlainTextKey | undefined => {
  if (grams !== undefined && grams < ANIMAL_CONFIG.WEIGHT_GRAM_MIN) return 'ui.organisms.weight_input.negative_weight'
  if (grams !== undefined && grams > ANIMAL_CONFIG.WEIGHT_GRAM_MAX) return 'ui.organisms.weight_input.too_heavy'
  return text && !isValidWeight(text) ? 'ui.organisms.weight_input.invalid_weight' : undefined
}
