import type { AssistanceKey, CheckinRecord, SymptomKey } from './checkin-record'
import { findRecommendations } from './further-recommendations'

const data: CheckinRecord = {
  id: 1,
  appointmentId: 2,
  type: 'veterinarian',
  animalName: 'Rex',
  veterinaryDisplayName: 'Amara Okafor',
  followUpIsCovered: false,
  outcomes: {
    cards: { food: { url: 'https://food.example' } },
    outcomeBranches: {
      symptoms_improved: ['food', 'holidays'],
      symptoms_present: { assistance_remind_me: ['articles'] },
    },
  },
}

test.each<[string, SymptomKey | null, AssistanceKey | null, object[]]>([
  ['nothing before the first answer', null, null, []],
  [
    'the same for every wish, without unknown cards',
    'symptoms_improved',
    'assistance_remind_me',
    [{ type: 'food', url: 'https://food.example' }],
  ],
  ['by the wish', 'symptoms_present', 'assistance_remind_me', [{ type: 'articles' }]],
  ['nothing for another wish', 'symptoms_present', 'assistance_wait_and_see', []],
  ['nothing for an answer without a branch', 'fully_recovered', null, []],
])('recommended is %s', (_name, symptoms, assistance, expected) => {
  expect(findRecommendations({ data, symptoms, assistance })).toEqual(expected)
})
