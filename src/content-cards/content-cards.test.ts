/*
 * Checks how cards are sorted, matched to a pet and arranged, by calling the functions directly.
 * One fixed list is sorted when the module loads, and the tests filter it for different pets, so
 * an expected string of ids shows both which cards remain and that their order is kept. The rules
 * on birthdays and ages read today's date, so the clock is set before each test.
 */
import { createMockAnimal } from '~/packages/service-access/fixtures'
import type { ContentCard } from './content-card'
import { extractColorsFromExtras } from './extract-colors-from-extras'
import { sortByPriorityAndPinned } from './sort-by-priority-and-pinned'
import { isForAnimal } from './targeting'
import { arrangeCards } from './use-content-cards-braze'

/**
 * The title repeats the id unless a test gives one, and cards without a date of their own share 1
 * September 2021.
 */
const aCard = ({ id = 'card', ...card }: Partial<ContentCard>): ContentCard => ({
  id,
  type: 'Classic',
  title: id,
  cardDescription: '',
  pinned: false,
  created: '2021-09-01',
  twBackgroundColor: '',
  twTitleColor: '',
  twBodyColor: '',
  ...card,
})

const idsOf = (cards: ContentCard[]) => cards.map(({ id }) => id).join(' ')

const horse = { 'animal-type': 'horse', 'animal-breed': 'american-miniature', priority: '5' }
/**
 * Cards named by a letter have neither a pin nor extras, so only their dates order them. The list
 * is written out of order, so that the sort has work to do.
 */
const cards = [
  aCard({ id: '1', pinned: true, extras: { 'animal-type': 'cat' } }),
  aCard({ id: '2', created: '2021-09-05', pinned: true, extras: { 'animal-type': 'cat' } }),
  aCard({ id: 'a', created: '2021-08-01' }),
  aCard({ id: '3', created: '2021-09-02', extras: horse }),
  aCard({ id: '4', extras: { 'animal-age': '6-12', priority: '5' } }),
  aCard({ id: 'c' }),
  aCard({ id: '5', extras: { 'animal-breed': 'poodle', priority: '3' } }),
  aCard({ id: '6', extras: { 'animal-birthday': 'true', priority: '7' } }),
  aCard({ id: 'b', created: '2021-08-12' }),
  aCard({ id: '7', extras: { priority: '13' } }),
  aCard({ id: '8', created: '2021-09-03', extras: { priority: '13' } }),
  aCard({ id: '9', extras: { priority: '12' } }),
  aCard({ id: '10', extras: { priority: '14' } }),
  aCard({ id: 'd', created: '2021-09-05' }),
].toSorted(sortByPriorityAndPinned)

const aPet = (key: 'dog' | 'cat' | 'horse', slug: string, birthdate: string) =>
  createMockAnimal({ animalType: { id: 1, name: key, key }, breeds: [{ name: slug, slug }], birthdate })

// Half past eleven at night is already 11 March in UTC for zones behind it, so a day taken from
// UTC would differ there. Setting it before each test also undoes a clock that a test has moved.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 23, 30) }))

test('high priorities come first, then pinned cards, medium priorities and the newest', () => {
  // Priorities 3, 5, 5 and 7 give "5 3 4 6", where card 3 precedes card 4 because it is a day
  // newer. Among priorities 12 to 14, card 8 precedes card 7 for the same reason.
  expect(idsOf(cards)).toBe('5 3 4 6 2 1 9 8 7 10 d c b a')
})

// A breed matches as a part of the slug: "poodle" is found in "toy-poodle". The young horse is 252
// days old, which makes 8 months of 30 days and fits "6-12".
test.each([
  ['a cat', aPet('cat', 'siamese', '2020-01-01'), '2 1 9 8 7 10 d c b a'],
  ['a young horse', aPet('horse', 'shetland', '2025-07-01'), '4 9 8 7 10 d c b a'],
  ['a horse of the breed', aPet('horse', 'american-miniature-horse', '2020-01-01'), '3 9 8 7 10 d c b a'],
  ['a dog of the breed', aPet('dog', 'toy-poodle', '2020-01-01'), '5 9 8 7 10 d c b a'],
  ['a cat on its birthday', aPet('cat', 'siamese', '2020-03-10'), '6 2 1 9 8 7 10 d c b a'],
  ['no pet', undefined, '5 3 4 6 2 1 9 8 7 10 d c b a'],
])('cards for %s', (_name, animal, ids) => {
  expect(idsOf(cards.filter(card => isForAnimal(card, animal)))).toBe(ids)
})

// From 24 February to 10 March 2026 is 14 days, the usual limit, and from 23 February it is 15. A
// limit of "x" becomes NaN, which no count of days satisfies.
test.each([
  ['on the birthday', '2020-03-10', {}, true],
  ['the day before', '2020-03-11', {}, false],
  ['two weeks later', '2020-02-24', {}, true],
  ['a day too late', '2020-02-23', {}, false],
  ['with a limit of its own', '2020-02-23', { 'animal-birthday-limit': '15' }, true],
  ['with a limit that is none, on the birthday alone', '2020-03-09', { 'animal-birthday-limit': 'x' }, false],
  ['not born yet', '2026-03-11', {}, false],
  ['without a birth date', null, {}, true],
])('a birthday card: %s', (_name, birthdate, extras, isShown) => {
  const card = aCard({ extras: { 'animal-birthday': 'true', ...extras } })
  expect(isForAnimal(card, { birthdate })).toBe(isShown)
})

// On 3 January the birthday of 28 December lies 359 days ahead in the same year; 365 - 359 leaves
// 6 days since the last one.
test.each([
  ['at the turn of the year', '2020-12-28', new Date(2026, 0, 3), true],
  ['on 1 March, born on 29 February', '2020-02-29', new Date(2026, 2, 1), true],
  ['on 28 February, born on 29 February', '2020-02-29', new Date(2026, 1, 28), false],
])('a birthday card %s', (_name, birthdate, now, isShown) => {
  jest.setSystemTime(now)
  expect(isForAnimal(aCard({ extras: { 'animal-birthday': 'true' } }), { birthdate })).toBe(isShown)
})

// "6" has no upper bound, so the rule is ignored. In "6-" the empty bound becomes 0, and no age is
// both at least 6 and at most 0.
test.each([
  ['1-1', '2026-02-08', true], // 30 days old
  ['1-1', '2026-01-10', true], // 59
  ['1-1', '2026-01-09', false], // 60
  ['6', '2026-01-09', true],
  ['6-', '2025-01-09', false],
  ['6-', null, true],
])('a card for %s months, born on %s: %s', (age, birthdate, isShown) => {
  expect(isForAnimal(aCard({ extras: { 'animal-age': age } }), { birthdate })).toBe(isShown)
})

test('cards are kept pinned first, then the newest, with the colours that were set on them', () => {
  const arranged = arrangeCards([
    aCard({ id: 'A' }),
    aCard({ id: 'B', pinned: true, created: '2021-08-01', extras: { 'title-color': '', 'body-color': '#fff' } }),
    aCard({ id: 'C', created: '2021-09-05' }),
  ])
  expect(idsOf(arranged)).toBe('B C A')
  // An empty colour counts as not set, so the title gets its usual class.
  expect(arranged[0]).toMatchObject({ twTitleColor: 'text-white-1', twBodyColor: 'text-[#fff]' })
  expect(extractColorsFromExtras({}).twBackgroundColor).toBe('bg-green-supporting')
})
