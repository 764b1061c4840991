/*
 * Checks which cards `findRecommendations` picks for an answer and a wish, and when an own list
 * replaces a card's link. One record serves all cases: its branches come both as a plain list and
 * as lists by wish.
 */
import type { AssistanceKey, CheckinRecord, SymptomKey } from './checkin-record'
import { findRecommendations } from './further-recommendations'

/**
 * `holidays` stands in a branch but is no known card type, so it must drop out. The cards are
 * listed in another order than the branches name them.
 */
const data: CheckinRecord = {
  id: 1,
  appointmentId: 2,
  type: 'veterinarian',
  animalName: 'Rex',
  veterinaryDisplayName: 'Amara Okafor',
  followUpIsCovered: false,
  outcomes: {
    cards: {
      food: { url: 'https://food.example' },
      articles: { url: 'https://tips.example', imageUrl: 'https://tips.example/cat.png' },
      offer: { url: 'https://offers.example' },
    },
    outcomeBranches: {
      symptoms_improved: ['food', 'holidays'],
      symptoms_worsened: ['articles', 'offer'],
      symptoms_present: { assistance_remind_me: ['articles'] },
    },
  },
}

// The columns are the name, the first answer, the wish and the expected cards.
test.each<[string, SymptomKey | null, AssistanceKey | null, object[]]>([
  ['nothing before the first answer', null, null, []],
  [
    'the same for every wish, without unknown cards',
    'symptoms_improved',
    'assistance_remind_me',
    [{ type: 'food', url: 'https://food.example' }],
  ],
  [
    'by the wish',
    'symptoms_present',
    'assistance_remind_me',
    [{ type: 'articles', url: 'https://tips.example', imageUrl: 'https://tips.example/cat.png' }],
  ],
  ['nothing for another wish', 'symptoms_present', 'assistance_wait_and_see', []],
  ['nothing for an answer without a branch', 'fully_recovered', null, []],
])('recommended is %s', (_name, symptoms, assistance, expected) => {
  // Without tips, `articles` keeps its link. The two offers must not matter, as no case in the
  // table recommends `offer`.
  const own = { vetTipsCount: 0, specialOffersCount: 2 }
  expect(findRecommendations({ data, symptoms, assistance, ...own })).toEqual(expected)
})

// One tip and one offer are enough. The links disappear while the picture of `articles` stays.
test('our own lists take the place of the links', () => {
  const answers = { data, symptoms: 'symptoms_worsened', assistance: null } as const
  // The order is that of the `symptoms_worsened` branch, not that of `cards`.
  expect(findRecommendations({ ...answers, vetTipsCount: 1, specialOffersCount: 1 })).toEqual([
    { type: 'articles', navigationScreen: 'SeeAllVetTipsScreen', imageUrl: 'https://tips.example/cat.png' },
    { type: 'offer', navigationScreen: 'SeeAllSpecialOffersScreen' },
  ])
})
