/*
 * Checks the arithmetic behind the weight chart without rendering it: axis ticks and labels, pages
 * by range, monthly averages, crowding and the point nearest to a finger. Most cases build their
 * history with weighedAt and compare a whole list or joined string, so a shift in a single tick or
 * label fails the test. Labels and texts are expected in English, which is why the language is set
 * before anything runs.
 */
import i18n, { isoDay } from '~/packages/localisation'
import type { RawDataPoint } from './chart-types'
import { convertRawDataPoints } from './convert-raw-data-points'
import { groupDataByMonth, groupDataByQuarter, groupDataByYear } from './group-data'
import { layOutGraph } from './lay-out-graph'
import { rawLessThan6Months, rawThreeYearsSixPerYear, rawTwoYears } from './mocks'
import { nearestPoint } from './nearest-point'
import { pointTexts } from './point-texts'
import { createXAxisTicksByRange } from './time-axis'
import { getYAxisTicks } from './value-axis'

beforeAll(() => i18n.changeLanguage('en_GB'))
// One test below freezes the clock; without this the later ones would run on its date.
afterEach(() => jest.useRealTimers())

/**
 * Values follow the order of the arguments, not of the dates: the first date weighs 10, the second
 * 11, the third 12.
 */
const weighedAt = (...dates: string[]): RawDataPoint[] => dates.map((date, index) => ({ date, value: 10 + index }))
const points = (rawDataPoints: RawDataPoint[]) => convertRawDataPoints({ rawDataPoints, useAverage: true })
const day = (timestamp: number) => isoDay(new Date(timestamp))

// For 10 and 25 the room is 0.2 * 15 = 3, so 7 goes down to the even 6 and 28 stays, with 17
// halfway. A single weight counts as a span of 1, which keeps the axis from collapsing.
test.each([
  [[12.5], [12, 13, 14]],
  [[4], [2, 4, 6]],
  [[0], [-2, 0, 2]],
  [
    [10, 25],
    [6, 17, 28],
  ],
  [
    [1.4, 1.2, 1.8, 1],
    [0, 1, 2],
  ],
  [[], []],
])('weights of %j stand between %j', (values, ticks) => {
  expect(getYAxisTicks({ dataPoints: values.map(value => ({ value })) })).toEqual(ticks)
})

test.each([
  ['2025-06-15', rawLessThan6Months, 'Jan Feb Mar Apr May Jun Jul'],
  ['2025-09-15', rawTwoYears, '_ J F M A M J J A S O N D J F M A M J J A S O'],
  ['2025-12-15', rawThreeYearsSixPerYear, '2023 2024 2025 2026'],
  ['2025-06-15', weighedAt('2025-06-15'), 'Jun Jul'],
  ['2025-06-15', [], ''],
])('on %s the whole history is labelled by its length', (today, history, labels) => {
  // A date and time without a zone is read as local, so noon keeps the expected day in whatever
  // zone the test runs.
  jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) })
  const { tickValues, formatXLabel } = createXAxisTicksByRange({ dataPoints: points(history) })
  // A tick without a label becomes an underscore, so that blank ticks are compared too.
  expect(tickValues.map(tick => formatXLabel(tick) || '_').join(' ')).toBe(labels)
})

// Each page ends with a blank tick. In a February of 28 days that one takes the place of the 28,
// while 29 days leave room for both.
test.each([
  ['year', groupDataByYear, '2025-05-05', 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec _'],
  ['quarter', groupDataByQuarter, '2025-05-05', 'Apr May Jun _'],
  ['month', groupDataByMonth, '2025-01-31', '1 7 14 21 28 _'],
  ['month', groupDataByMonth, '2025-02-01', '1 7 14 21 _'],
  ['month', groupDataByMonth, '2024-02-29', '1 7 14 21 28 _'],
] as const)('the page of a %s is labelled throughout', (range, groupData, date, labels) => {
  const [page] = groupData(weighedAt(date))
  const { tickValues, formatXLabel } = createXAxisTicksByRange({ dataPoints: [], range, groupRange: page!.groupRange })
  expect(tickValues.map(tick => formatXLabel(tick) || '_').join(' ')).toBe(labels)
})

test('the newest page comes first, and a time without weighings has none', () => {
  const pages = groupDataByQuarter(weighedAt('2024-12-31', '2025-01-01', '2025-09-30', 'some day', '2025-03-31'))
  expect(pages.map(({ values }) => values.map(({ date }) => date))).toEqual([
    ['2025-09-30'],
    ['2025-01-01', '2025-03-31'],
    ['2024-12-31'],
  ])
  // A range starts on the last day of the quarter before, the same day on which the older page
  // ends. Still, 2024-12-31 and 2025-03-31 each appear on one page only, the older one.
  expect(pages.map(({ groupRange }) => `${day(groupRange.start)} ${day(groupRange.end)}`)).toEqual([
    '2025-06-30 2025-09-30',
    '2024-12-31 2025-03-31',
    '2024-09-30 2024-12-31',
  ])
})

test('over more than a year, the weighings of a month become their average', () => {
  const year = weighedAt('2025-01-31', '2024-01-20', '2024-01-10')
  expect(points(year).map(({ date }) => date)).toEqual(['2024-01-10', '2024-01-20', '2025-01-31'])

  // The three weighings alone stay as they are; the one of 2025-02-01 makes the history long
  // enough to average. January 2024 then holds 12 and 11, which gives 11.5 on the 15th, midway
  // between the 10th and the 20th. A month with one weighing keeps its date and isn't marked as an
  // average.
  const [january, last] = points([...year, { date: '2025-02-01', value: 20 }])
  expect(january).toMatchObject({ date: '2024-01-15', value: 11.5, isAverage: 1 })
  expect(last).toMatchObject({ date: '2025-01-31', isAverage: 0 })
  expect(pointTexts({ ...january!, averageText: 'avg.' })).toEqual({ weight: 'avg. 11.5 kg', date: 'Jan 2024' })
  expect(pointTexts({ ...last!, unit: 'g' })).toEqual({ weight: '10.0 g', date: '31 Jan 2025' })
})

/**
 * Days beyond 31 roll over into the next months, so 59 ends on 28 February and 365 on 31 December.
 */
const dailyFor = (days: number) => Array.from({ length: days }, (_, index) => isoDay(new Date(2025, 0, 1 + index)))

test.each([
  ['two of one day', ['2025-01-01', '2025-01-01'], false],
  ['more of one day', ['2025-01-01', '2025-01-01', '2025-01-01', '2025-01-09'], false],
  ['two of one week', ['2025-01-01', '2025-01-03'], false],
  ['one for each day of a week', dailyFor(7), false],
  ['one for each day of two months', dailyFor(59), true],
  ['one for each day of a year', dailyFor(365), true],
])('weighings are marked unless many of them crowd: %s', (_name, dates, isCrowded) => {
  const [year] = groupDataByYear(weighedAt(...dates))
  const layout = layOutGraph({ data: year!.values, range: 'year', groupRange: year!.groupRange, width: 390 })
  expect(layout.isCrowded).toBe(isCrowded)
  // Has to hold for weighings of the same day too, which have no distance in time between them.
  expect(layout.curve).not.toMatch(/NaN|Infinity/)
})

// Each placed point is used as the finger's position and must find its own index. The two of 1
// January differ only in weight, 10 and 11, so the height has to count as well as the day.
test('a finger reads each weighing of a day', () => {
  const { points: placed } = layOutGraph({ data: weighedAt('2025-01-01', '2025-01-01', '2025-01-09'), width: 390 })
  expect(placed.map(point => nearestPoint(point, placed))).toEqual([0, 1, 2])
})
