/*
 * Pins down how weights, heights, prices, dates, waiting times and phone numbers read in several
 * languages and unit systems. The shown language, the device's clock and the present time are
 * state that the formatters read when they are called, so a test sets them first and the hook
 * after each test puts them back. Dates are mostly compared with an explicit zone, or built from
 * local parts, so that the machine's own zone doesn't change the result.
 */
import type { QueueStatus } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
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
  getFormattedXDaysLater,
  getPrettifiedDay,
  getRemainingTime,
  intlFormatDayMonth,
  removeDecimalFromPriceIfNeeded,
} from '.'
import * as deviceClock from './device-clock'
import { formatIntlPhoneNumber } from './phone-numbers'

// Numbers, dates and times have narrow and unbroken blanks, and unbroken hyphens.
const plain = (text: string) => text.replace(/[\u00a0\u202f]/g, ' ').replaceAll('\u2060', '')

// The change of language is awaited, or the next test could begin in the language of the last one.
afterEach(async () => {
  jest.restoreAllMocks()
  jest.useRealTimers()
  await i18n.changeLanguage('en_GB')
})

// 1005 g is 1.005 kg, which as a binary number lies just below the half: a bare `toFixed(2)` would
// give 1.00, and the row asks for 1.01. Birds are shown in whole grams and rodents in ounces (500
// / 28.35 = 17.6). Zero is a weight and gets a text, a missing one gives null.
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

// The way back starts from the rounded text, so it isn't exact: 500 g is shown as 17.6 oz and
// returns as 499 g. An empty field gives NaN and a missing one `undefined`, so a caller has to
// expect both.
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

// The second argument names the unit to convert to: 60 cm / 2.54 = 23.6, so 24 inches, and 13
// inches * 2.54 = 33.02, so 33 cm. A number may also come as text.
test('heights are whole inches and centimetres', () => {
  expect([convertHeightUnit(60, 'inch'), convertHeightUnit('13', 'cm')]).toEqual([24, 33])
})

// Unlike the bare conversion above, these drop needless zeros: 1.5 kg, not 1.50. A missing measure
// reads as zero here.
test('weights and heights carry their unit', () => {
  expect([
    formatWeight({ weightInGrams: 1500, animalTypeKey: 'dog', measurementSystem: 'metric' }),
    formatWeight({ weightInGrams: 28, animalTypeKey: 'rodent', measurementSystem: 'imperial' }),
    formatWeight({ animalTypeKey: 'dog', measurementSystem: 'metric' }),
    formatHeight({ height: 60, measurementSystem: 'imperial' }),
    formatHeight({ measurementSystem: 'metric' }),
  ]).toEqual(['1.5 kg', '1 oz', '0 kg', '24 inch', '0 cm'])
})

// Five past midnight is where the two clocks differ most: `h23` writes hour 0 and `h12` writes 12.
// The wording comes from the language data of the runtime's `Intl`, so other data there can change
// these texts.
test.each([
  ['da_DK', '7. marts 2026 kl. 00.05', '7. marts 2026 kl. 12.05 AM', 'DKK', '1.199 kr.'],
  ['de_DE', '7. März 2026 um 00:05', '7. März 2026 um 12:05 AM', 'EUR', '1.199 €'],
  ['en_CA', 'March 7, 2026 at 00:05', 'March 7, 2026 at 12:05 a.m.', 'CAD', '$1,199'],
  ['en_GB', '7 March 2026 at 00:05', '7 March 2026 at 12:05 am', 'GBP', '£1,199'],
  ['en_US', 'March 7, 2026 at 00:05', 'March 7, 2026 at 12:05 AM', 'USD', '$1,199'],
  ['fi_FI', '7. maaliskuuta 2026 klo 0.05', '7. maaliskuuta 2026 klo 12.05 ap.', 'EUR', '1 199 €'],
  ['fr_CA', '7 mars 2026 à 00 h 05', '7 mars 2026 à 12 h 05 a.m.', 'CAD', '1 199 $'],
  ['nb_NO', '7. mars 2026 kl. 00:05', '7. mars 2026 kl. 12:05 a.m.', 'NOK', '1 199 kr'],
  ['sv_SE', '7 mars 2026 kl. 00:05', '7 mars 2026 kl. 12:05 fm', 'SEK', '1 199 kr'],
] as const)(
  "%s writes dates by the device's clock, and prices",
  async (language, with24Hours, with12Hours, currencyCode, price) => {
    // The formatters below get no language and fall back to the shown one, so it has to be in
    // place before they run.
    await i18n.changeLanguage(language)
    const clock = jest.spyOn(deviceClock, 'uses24HourClock').mockReturnValue(true)
    expect(plain(formatToStringDate('2026-03-07T00:05:00Z', undefined, 'UTC'))).toBe(with24Hours)
    // The clock is asked anew for each date, so changing the mock between two calls is enough.
    clock.mockReturnValue(false)
    expect(plain(formatToStringDate('2026-03-07T00:05:00Z', undefined, 'UTC'))).toBe(with12Hours)
    expect(plain(removeDecimalFromPriceIfNeeded({ price: 1199, currencyCode }))).toBe(price)
  },
)

// `Intl` throws on a currency code that isn't three letters, so `formatCurrency` leaves the
// currency style out for such a code. What remains is a number: 199.50 keeps its two decimals,
// while 199 gets none, since those of £199.00 come with the currency.
test('a price without a valid currency is a plain number', () => {
  expect([
    removeDecimalFromPriceIfNeeded({ price: 199.5, currencyCode: 'GBP' }),
    removeDecimalFromPriceIfNeeded({ price: 199.5, currencyCode: '' }),
    formatWithCurrency(199, { currencyCode: 'GBP' }),
    formatWithCurrency(199, { currencyCode: 'pounds' }),
  ]).toEqual(['£199.50', '199.50', '£199.00', '199'])
})

test('a birthday is the same day in every zone, and a moment is not', () => {
  // Read as a moment, this date is midnight in UTC, which is still 30 April in Toronto. A text of
  // only year, month and day is therefore formatted in UTC, whatever zone is passed.
  expect(formatYearMonthDay('2020-05-01', 'en_GB', 'America/Toronto')).toBe('01/05/2020')
  // Two o'clock at night in UTC is nine in the evening of the day before in Toronto, and six in
  // Los Angeles.
  expect(plain(intlFormatDayMonth('2026-03-07T02:00:00Z'))).toBe('6 March')
  expect(plain(formatDayMonth('2026-03-07T02:00:00Z', 'en_GB', 'US/Pacific'))).toBe('6 Mar')
})

test.each([
  ['en_GB', ['7 March 2026', 'at 00:05']],
  ['de_DE', ['7. März 2026', 'um 00:05']],
  ['fr_CA', ['7 mars 2026', 'à 00 h 05']],
  ['fi_FI', ['7. maaliskuuta 2026', 'klo 0.05']],
] as const)('a line ends before or after a date or a time, never in it: %s', async (language, lines) => {
  await i18n.changeLanguage(language)
  jest.spyOn(deviceClock, 'uses24HourClock').mockReturnValue(true)
  // Splitting at ordinary blanks finds the places where a line may end. Only the first blank
  // before the hour is one: in " at " the blank before the word is ordinary and the one after it
  // stays hard, so "at" goes with the time.
  expect(formatToStringDate('2026-03-07T00:05:00Z', undefined, 'UTC').split(' ').map(plain)).toEqual(lines)
  // Without a time there is no ordinary blank at all, and a hyphen, as in the Canadian French
  // 2026-03-07, must be followed by a word joiner, which forbids a break there.
  expect(formatYearMonthDay('2026-03-07')).not.toMatch(/ |-(?!\u2060)/)
})

// The unknown zone throws because the `Intl` formatter is built before the date is read, and
// nothing catches its error. The mock keeps the two expected reports from being sent.
test('a date that cannot be read is reported and left out, but an unknown zone fails', () => {
  const report = jest.spyOn(Sentry, 'captureMessage').mockImplementation()
  expect([formatYearMonthDay('soon'), formatToStringHour('soon')]).toEqual(['', ''])
  expect(report).toHaveBeenCalledTimes(2)
  expect(() => formatDayMonth(new Date(), 'en_GB', 'Mars/Olympus')).toThrow()
})

describe('on Friday 6 March 2026, five past nine', () => {
  // Months count from zero, so 2 is March. The time is built from local parts, which makes it five
  // past nine in whatever zone the tests run.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 6, 9, 5) }))

  test('days are named from today on', () => {
    // Only today and tomorrow have names of their own: yesterday is -1 and gets its weekday.
    expect([0, 1, 2, -1].map(getPrettifiedDay)).toEqual(['Today', 'Tomorrow', 'Sunday', 'Thursday'])
    // `setDate` carries over the end of a month: 6 + 30 is 36 March, which is 5 April.
    expect(getFormattedXDaysLater(30)).toBe('2026-04-05')
    expect(formatYearMonthDayHourMinute()).toBe('2026-03-06 09:05')
  })

  test('hours follow the clock of the device', () => {
    const clock = jest.spyOn(deviceClock, 'uses24HourClock').mockReturnValue(true)
    const hours = () =>
      [new Date(2026, 2, 6, 0, 5), new Date(2026, 2, 6, 14, 5)].map(date => plain(formatToStringHour(date)))
    expect(hours()).toEqual(['00:05', '14:05'])
    clock.mockReturnValue(false)
    // Midnight is hour 0, and 0 % 12 would show as 00, so it is replaced by 12; 14 % 12 gives 02.
    expect(hours()).toEqual(['12:05 AM', '02:05 PM'])
  })

  // Hours are rounded to the nearest: 115 minutes give 2 and one minute gives 0. `today` follows
  // the calendar day and not the distance, and a time that has passed gives 0 minutes, never a
  // negative number.
  test.each([
    ['in half a minute', new Date(2026, 2, 6, 9, 5, 30), { today: true, min: 1, hours: 0 }],
    ['in nearly two hours', new Date(2026, 2, 6, 11, 0), { today: true, min: 115, hours: 2 }],
    ['after midnight', new Date(2026, 2, 7, 0, 5), { today: false, min: 900, hours: 15 }],
    ['a moment ago', new Date(2026, 2, 6, 9, 4), { today: true, min: 0, hours: 0 }],
  ])('a call is %s', (_when, time, remaining) => {
    expect(getRemainingTime(time)).toMatchObject(remaining)
  })
})

// A range that starts at 60 minutes loses its upper end and reads "60+". A wait of zero, a unit
// that isn't known and a missing status all give a dash. The cast below lets rows leave out fields
// or break the type.
test.each([
  ['en_GB', { unit: 'minutes', estimatedWaitingTimeRange: { min: 15, max: 30 } }, '15-30 minutes'],
  ['en_GB', { unit: 'minutes', estimatedWaitingTimeRange: { min: 60, max: 90 } }, '60+ minutes'],
  ['da_DK', { unit: 'minutes', estimatedWaitingTime: 20 }, '20 minutter'],
  ['de_DE', { unit: 'minutes', estimatedWaitingTime: 20 }, '20 Minuten'],
  ['en_GB', { unit: 'minutes', estimatedWaitingTime: 0 }, '-'],
  ['en_GB', { unit: 'business_days', estimatedWaitingTimeRange: { min: 1, max: 3 } }, '1-3 business days'],
  ['en_GB', { unit: 'business_days', estimatedWaitingTime: 1 }, '1 business day'],
  ['en_GB', { unit: 'weeks', estimatedWaitingTime: 1 }, '-'],
  ['en_GB', undefined, '-'],
])('%s: a waiting time, %j, reads "%s"', async (language, status, text) => {
  await i18n.changeLanguage(language)
  expect(formatQueueWaitTime(i18n.t, status as QueueStatus | undefined)).toBe(text)
})

// A number without its country code, or too short to exist, comes back as it was entered.
test('phone numbers are written the international way when they can exist', () => {
  expect(['+46 701234567', '0701234567', '+46 7'].map(formatIntlPhoneNumber)).toEqual([
    '+46 70 123 45 67',
    '0701234567',
    '+46 7',
  ])
})
