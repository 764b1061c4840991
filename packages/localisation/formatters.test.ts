import i18n, {
  convertHeightUnit,
  convertWeightFromGrams,
  convertWeightToGrams,
  formatDayMonth,
  formatHeight,
  formatQueueWaitTime,
  formatToStringDate,
  formatToStringHour,
  formatWeight,
  formatWithCurrency,
  formatYearMonthDay,
  formatYearMonthDayHourMinute,
  getPrettifiedDay,
  getRemainingTime,
  intlFormatDayMonth,
  removeDecimalFromPriceIfNeeded,
} from '.'
import * as deviceClock from './device-clock'
import { formatIntlPhoneNumber } from './phone-numbers'

// `Intl` puts narrow and unbroken blanks into numbers and times.
const plain = (text: string) => text.replace(/[\u00a0\u202f]/g, ' ')

const deviceUses24Hours = (uses24Hours: boolean) =>
  jest.spyOn(deviceClock, 'uses24HourClock').mockReturnValue(uses24Hours)

afterEach(async () => {
  jest.restoreAllMocks()
  jest.useRealTimers()
  await i18n.changeLanguage('en_GB')
})

test.each([
  ['metric', 'dog', 12345, '12.35'],
  ['metric', 'dog', 1005, '1.01'],
  ['metric', 'dog', 0, '0.00'],
  ['metric', 'bird', 35.6, '36'],
  ['imperial', 'dog', 4536, '10.00'],
  ['imperial', 'rodent', 500, '17.6'],
  ['imperial', 'rodent', undefined, null],
] as const)('a weight is shown in the unit of the system and the animal: %s %s %s', (system, animal, grams, text) => {
  expect(convertWeightFromGrams(system, animal, grams)).toBe(text)
})

test.each([
  ['12.35', 'metric', 'dog', 12350],
  ['22.05', 'imperial', 'dog', 10002],
  ['17.6', 'imperial', 'rodent', 499],
  ['36', 'metric', 'bird', 36],
  ['', 'metric', 'dog', NaN],
  [undefined, 'metric', 'dog', undefined],
] as const)('an entered weight becomes grams: %s %s %s', (localizedWeight, measurementSystem, animalTypeKey, grams) => {
  expect(convertWeightToGrams({ localizedWeight, measurementSystem, animalTypeKey })).toBe(grams)
})

test('heights are whole inches and centimetres', () => {
  expect([convertHeightUnit(60, 'inch'), convertHeightUnit('13', 'cm')]).toEqual([24, 33])
})

test('weights and heights carry their unit', () => {
  expect([
    formatWeight({ weightInGrams: 1500, animalTypeKey: 'dog', measurementSystem: 'metric' }),
    formatWeight({ weightInGrams: 28, animalTypeKey: 'rodent', measurementSystem: 'imperial' }),
    formatWeight({ animalTypeKey: 'dog', measurementSystem: 'metric' }),
    formatHeight({ height: 60, measurementSystem: 'imperial' }),
    formatHeight({ measurementSystem: 'metric' }),
  ]).toEqual(['1.5 kg', '1 oz', '0 kg', '24 inch', '0 cm'])
})

test('phone numbers are written the international way when they can exist', () => {
  expect(['+46 701234567', '0701234567', '+46 7'].map(formatIntlPhoneNumber)).toEqual([
    '+46 70 123 45 67',
    '0701234567',
    '+46 7',
  ])
})
