/*
 * Checks the rules behind the health tools without drawing a component: their order, the end of a
 * row, reminder intervals, the weight history and the form in which answers are sent. Small
 * hand-made inputs go through one or two functions each, and the results are compared. The
 * language is set first because the rows come back as translated text.
 */
import type { HealthToolRecord } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { getHealthToolInfo } from './get-health-tool-info'
import { normalizeHealthTools } from './normalize-health-tools'
import { convertAnsweredQuestionToApi } from './pet-health-tools-api'
import { readWeightHistory } from './read-weight-history'
import { convertExpiryIntervalToReminderOption, convertReminderOptionToExpiryInterval } from './reminder-options'

/**
 * Used once and without an expiry, unless the test says otherwise.
 */
const aTool = (record: Partial<HealthToolRecord>): HealthToolRecord => ({
  tool: 'body_condition',
  title: '',
  lastPerformedAt: '2026-03-01T09:00:00Z',
  lastResult: null,
  expiresAt: null,
  ...record,
})

beforeAll(() => i18n.changeLanguage('en_GB'))

test('tools that were used stand first, the latest on top, and the others stay as they came', () => {
  const tools = [
    aTool({ title: 'never A', lastPerformedAt: null }),
    aTool({ title: 'at nine' }),
    aTool({ title: 'never B', lastPerformedAt: null }),
    aTool({ title: 'at ten', lastPerformedAt: '2026-03-01T10:00:00Z' }),
  ]
  // Tools never used count as equal to each other in the sort, which is what keeps A before B.
  const { normalizedHealthTools, ...rest } = normalizeHealthTools(tools)
  expect(normalizedHealthTools.map(({ tool, layout }) => [tool.title, layout])).toEqual([
    ['at ten', 'collapsed'],
    ['at nine', 'collapsed'],
    ['never A', 'expanded'],
    ['never B', 'expanded'],
  ])
  // Two of the four tools were used, so the last of them sits at index 1. With an empty list the
  // same sum gives 0 - 1 = -1.
  expect(rest).toEqual({ lastPerformedToolIndex: 1, hasPerformedTools: true, hasNotPerformedTools: true })
  expect(normalizeHealthTools([])).toMatchObject({ lastPerformedToolIndex: -1, hasNotPerformedTools: false })
})

const past = '2026-03-02T09:00:00Z'

// The first row has an expiry in the past and still expects the pill of a tool never used. The
// last one has neither value nor pill, since its result has no translation and doesn't expire.
test.each([
  ['never used', { lastPerformedAt: null, expiresAt: past }, undefined, 'Start task'],
  ['expired', { lastResult: 'overweight', expiresAt: past }, 'Overweight', 'Update now'],
  ['a weight that holds', { tool: 'weight_tracker', lastResult: '800' }, '0.8 kg', undefined],
  ['a result without words', { lastResult: 'enormous' }, undefined, undefined],
] as const)('the row of a tool: %s', (_name, record, value, pill) => {
  // No measurement system or animal is passed, so the defaults apply: metric and dog. That is how
  // 800 grams become 0.8 kg.
  const info = getHealthToolInfo(aTool(record))
  expect([info.value, info.pill?.text]).toEqual([value, pill])
})

// The way there and back is not exact. An interval of 31 days still counts as one month and is
// sent as 30, while 32 moves up to six months and is sent as 180. Beyond 366 there is no option,
// and null is sent.
test.each([
  [14, 'two-weeks', 14],
  [31, 'one-month', 30],
  [32, 'six-months', 180],
  [366, 'one-year', 365],
  [367, undefined, null],
  [null, undefined, null],
])('a reminder after %s days is offered as "%s" and sent as %s', (interval, option, sent) => {
  expect(convertExpiryIntervalToReminderOption(interval)?.type).toBe(option)
  expect(convertReminderOptionToExpiryInterval(option as 'one-year')).toBe(sent)
})

test('weighings are read oldest first, by their day in UTC, without those that nobody can read', () => {
  // Half past midnight on 10 May at +02:00 is 22:30 on 9 May in UTC, hence the date expected
  // below. The entry without a date and the one that reads 'heavy' drop out.
  const history = readWeightHistory([
    { createdAt: '2026-05-10T00:30:00+02:00', result: '12300', expiry_interval: 14 },
    { createdAt: null, result: '12400' },
    { createdAt: '2026-04-01T12:00:00Z', result: 'heavy' },
    { createdAt: '2026-03-03T12:00:00Z', result: '12500', expiry_interval: 30 },
  ])
  // The interval is the 14 of the May weighing, not the 30 of the older one in March.
  expect(history).toEqual({
    weightTrackingData: [
      { date: '2026-03-03', value: 12500 },
      { date: '2026-05-09', value: 12300 },
    ],
    expiryInterval: 14,
  })
  expect(readWeightHistory([])).toEqual({ weightTrackingData: [], expiryInterval: null })
})

test('answers are sent as each kind of question wants them', () => {
  const [x, y] = [
    { slug: 'x', title: '' },
    { slug: 'y', title: '' },
  ]
  const answered = (type: string, answers = [x, y]) => ({
    question: { slug: type, title: '', type, options: [] },
    answers,
  })
  // A single choice is sent as one slug and a multiple choice as a list, which stays a list when
  // empty. An information screen has no answers and sends a fixed word instead.
  const sent = convertAnsweredQuestionToApi([
    answered('single_choice', [y]),
    answered('multiple_choice'),
    answered('multiple_choice', []),
    answered('information_screen', []),
  ])
  expect(sent.map(({ answer }) => answer)).toEqual(['y', ['x', 'y'], [], 'information_screen_seen'])
})
