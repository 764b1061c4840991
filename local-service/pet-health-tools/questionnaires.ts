/*
 * Holds the questionnaires of the health checks, shows them in the owner's language and turns
 * answers into a result. Each option carries a weight that stays on the server: showQuestionnaire
 * sends only slugs, titles and icons. evaluate finds the weights of the chosen options again by
 * slug and passes them to the judge of that tool. Body answers are added up, while for teeth the
 * worst answer decides.
 */
import { wordsFor } from '../languages'
import { questionnaireTexts, type QuestionnaireText } from './questionnaire-texts'

interface Question {
  slug: QuestionnaireText
  description?: QuestionnaireText
  type: 'single_choice' | 'multiple_choice' | 'information_screen'
  /** With what each answer says: too thin (-) or too heavy (+), or how bad the teeth are. */
  options: [slug: QuestionnaireText, weight: number][]
  /** The answers are shown as pictures of the teeth. */
  hasPictures?: boolean
}

/**
 * Weights run from negative to positive here because judgeBody adds them, so opposite signs cancel
 * out.
 */
const bodyQuestions: Question[] = [
  {
    slug: 'feel',
    description: 'feel.text',
    type: 'information_screen',
    options: [
      ['feel.stand', 0],
      ['feel.hands', 0],
      ['feel.above', 0],
    ],
  },
  {
    slug: 'ribs',
    description: 'ribs.text',
    type: 'single_choice',
    options: [
      ['ribs.seen', -2],
      ['ribs.felt', 0],
      ['ribs.pressed', 1],
      ['ribs.hidden', 2],
    ],
  },
  {
    slug: 'waist',
    type: 'single_choice',
    options: [
      ['waist.narrow', -1],
      ['waist.slight', 0],
      ['waist.none', 1],
    ],
  },
  {
    slug: 'notices',
    description: 'notices.text',
    type: 'multiple_choice',
    options: [
      ['notices.bones', -1],
      ['notices.tired', 0],
      ['notices.belly', 1],
      ['notices.none', 0],
    ],
  },
]

/**
 * Weights must stay whole numbers from 0 to 2, since judgeTeeth uses the highest one as a position
 * in its list of results.
 */
const dentalQuestions: Question[] = [
  {
    slug: 'mouth',
    description: 'mouth.text',
    type: 'information_screen',
    options: [
      ['mouth.calm', 0],
      ['mouth.lip', 0],
      ['mouth.back', 0],
    ],
  },
  {
    slug: 'plaque',
    type: 'single_choice',
    hasPictures: true,
    options: [
      ['plaque.no', 0],
      ['plaque.mild', 1],
      ['plaque.moderate', 2],
      ['plaque.heavy', 2],
    ],
  },
  {
    slug: 'gums',
    type: 'single_choice',
    options: [
      ['gums.pink', 0],
      ['gums.line', 1],
      ['gums.red', 2],
    ],
  },
  {
    slug: 'mouthSigns',
    description: 'mouthSigns.text',
    type: 'multiple_choice',
    options: [
      ['mouthSigns.breath', 1],
      ['mouthSigns.blood', 2],
      ['mouthSigns.loose', 2],
      ['mouthSigns.none', 0],
    ],
  },
  {
    slug: 'eating',
    type: 'single_choice',
    options: [
      ['eating.usual', 0],
      ['eating.careful', 1],
      ['eating.drops', 2],
    ],
  },
]

/**
 * Sums from -1 to 1 count as healthy, so a single mild sign changes nothing. A narrow waist alone
 * gives -1 and stays healthy; visible ribs alone give -2 and mean underweight.
 */
const judgeBody = (weights: number[]) => {
  const sum = weights.reduce((total, weight) => total + weight, 0)
  if (sum < -1) return 'underweight'
  return sum > 1 ? 'overweight' : 'healthy_weight'
}

/**
 * One bad answer is enough: weights 0, 1, 0 and 0 give position 1, early signs, and a single 2
 * gives needs attention, however good the rest is.
 */
const judgeTeeth = (weights: number[]) =>
  ['healthy', 'early_signs', 'needs_attention'][Math.max(...weights)] ?? 'needs_attention'

export const questionnaires = {
  body_condition: { questions: bodyQuestions, judge: judgeBody },
  dental_assessment_dog: { questions: dentalQuestions, judge: judgeTeeth },
  dental_assessment_cat: { questions: dentalQuestions, judge: judgeTeeth },
}

export type Questionnaire = keyof typeof questionnaires

export const showQuestionnaire = (tool: Questionnaire, petName: string, language: string) => {
  const words = wordsFor(questionnaireTexts, language)
  // Every text passes through here, so titles, descriptions and options may all name the pet with
  // the placeholder.
  const textOf = (slug: QuestionnaireText) => words[slug].replaceAll('{pet}', petName)
  const species = tool === 'dental_assessment_cat' ? 'cat' : 'dog'

  return {
    questions: questionnaires[tool].questions.map(({ slug, description, type, options, hasPictures }) => ({
      slug,
      title: textOf(slug),
      description: description && textOf(description),
      type,
      options: options.map(([option]) => ({
        slug: option,
        title: textOf(option),
        // "plaque.mild" is drawn as "mild_plaque_dog"
        icon: hasPictures ? `${option.split('.').toReversed().join('_')}_${species}` : undefined,
      })),
    })),
  }
}

/** The result, or nothing where a question was left out or answered with something that wasn't offered. */
export const evaluate = (tool: Questionnaire, answers: { question: string; answer?: unknown }[]) => {
  const { questions, judge } = questionnaires[tool]
  const weights = questions.map(({ slug, type, options }) => {
    const answer = answers.find(({ question }) => question === slug)?.answer
    // A seen screen weighs 0, which shifts neither the sum nor the maximum. An empty list marks
    // the question as not properly answered.
    if (type === 'information_screen') return answer === 'information_screen_seen' ? [0] : []
    // Both kinds of question become a list of chosen slugs. A multiple choice that isn't sent as
    // an array counts as unanswered.
    const chosen = type === 'single_choice' ? [answer] : Array.isArray(answer) ? answer : []
    const known = options.filter(([option]) => chosen.includes(option))
    // The counts differ as soon as one slug is unknown or sent twice, and then the whole question
    // is rejected. Two valid ticks and one invented slug give 2 against 3.
    return known.length === chosen.length ? known.map(([, weight]) => weight) : []
  })
  // This check comes before judging because flat() would silently drop the empty lists and judge
  // the remaining answers.
  return weights.some(({ length }) => length === 0) ? undefined : judge(weights.flat())
}
