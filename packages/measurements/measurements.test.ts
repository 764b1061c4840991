import { isHeightAccepted } from './height-limits'
import { readTypedNumber } from './typed-number'
import { getEnteredHeightInCmByMeasurementSystem } from './use-animal-height-input'
import { findWeightError } from './weight-error'

test.each([
  ['150,5', 150.5],
  ['12.4', 12.4],
  ['.5', 0.5],
  ['', undefined],
  ['.', undefined],
  ['1.2.3', undefined],
  ['ten', undefined],
])('"%s" is read as %s', (text, number) => {
  expect(readTypedNumber(text)).toBe(number)
})

test.each([
  ['34', 'metric', false],
  ['35', 'metric', true],
  ['225', 'metric', true],
  ['13', 'imperial', true],
  ['90', 'imperial', false],
  ['', 'metric', false],
  ['tall', 'metric', false],
] as const)('a height of "%s" (%s)', (text, system, isAccepted) => {
  expect(isHeightAccepted(text, system)).toBe(isAccepted)
})

test.each([
  ['150,5', 'metric', 151],
  ['59', 'imperial', 150],
  ['tall', 'metric', undefined],
] as const)('"%s" (%s) is sent as %s cm', (heightField, measurementSystem, centimetres) => {
  expect(getEnteredHeightInCmByMeasurementSystem({ measurementSystem, heightField })).toBe(centimetres)
})

test.each([
  ['-5', -5000, 'negative_weight'],
  ['1001', 1_001_000, 'too_heavy'],
  ['abc', NaN, 'invalid_weight'],
  ['0', 0, undefined],
  ['', undefined, undefined],
])('a weight of "%s" shows %s', (text, grams, error) => {
  expect(findWeightError(text, grams)).toBe(error && `ui.organisms.weight_input.${error}`)
})
