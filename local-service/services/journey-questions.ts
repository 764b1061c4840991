import type { JourneyText } from './journey-texts'

interface Question {
  type: 'welcome_screen' | 'single_choice' | 'multiple_choice' | 'number' | 'short_text' | 'long_text' | 'image_upload'
  reference: JourneyText
  options?: JourneyText[]
}

/** In the order of asking, one of each kind. The texts are those of their references. */
export const questions: Question[] = [
  { type: 'welcome_screen', reference: 'welcome' },
  {
    type: 'single_choice',
    reference: 'problem',
    options: ['problem.stomach', 'problem.skin', 'problem.movement', 'problem.behaviour', 'problem.other'],
  },
  {
    type: 'multiple_choice',
    reference: 'signs',
    options: ['signs.appetite', 'signs.thirst', 'signs.tired', 'signs.warm', 'signs.none'],
  },
  { type: 'number', reference: 'days' },
  { type: 'short_text', reference: 'food' },
  { type: 'long_text', reference: 'story' },
  { type: 'image_upload', reference: 'photos' },
]
