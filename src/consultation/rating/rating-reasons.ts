/*
 * Maps a score of 1 to 5 to the question shown after it and the reasons offered. The order of the
 * reasons is their order on the screen. Their names go to the service unchanged, while the texts
 * differ from score to score.
 */
import type { PlainTextKey } from '~/packages/localisation'

const PREFIX = 'features.consultation.post_consultation_feedback.rating'

/**
 * The key is what is sent, the text only what is read. They needn't match: app_performance is
 * shown with the text tech_issues.
 */
type Reason = [key: string, text: PlainTextKey]

/**
 * Shared by one and two stars. Three stars take it over with another text for the vet, so a change
 * here reaches all three.
 */
const whatWentWrong: Reason[] = [
  ['call_quality', `${PREFIX}.call_quality`],
  ['app_performance', `${PREFIX}.tech_issues`],
  ['vet', `${PREFIX}.vet`],
  ['advice', `${PREFIX}.advice`],
  ['other', `${PREFIX}.other`],
]

interface Question {
  title: PlainTextKey
  /** Each with the name under which the service knows it. */
  reasons: Reason[]
}

/** What the owner is asked after each number of stars. */
export const RATING_REASONS: Record<number, Question | undefined> = {
  1: { title: `${PREFIX}.what_went_wrong`, reasons: whatWentWrong },
  2: { title: `${PREFIX}.what_didnt_like`, reasons: whatWentWrong },
  3: {
    title: `${PREFIX}.what_to_improve`,
    reasons: whatWentWrong.map(reason => (reason[0] === 'vet' ? ['vet', `${PREFIX}.vet_approach`] : reason)),
  },
  4: {
    title: `${PREFIX}.what_could_be_better`,
    reasons: [
      ['call_quality', `${PREFIX}.improved_quality`],
      ['app_performance', `${PREFIX}.less_tech_issues`],
      ['vet', `${PREFIX}.vet_approach`],
      ['advice', `${PREFIX}.useful_advice`],
      ['other', `${PREFIX}.other`],
    ],
  },
  5: {
    title: `${PREFIX}.best_part`,
    reasons: [
      ['vet', `${PREFIX}.vet`],
      ['advice', `${PREFIX}.great_advice`],
      ['quick_help', `${PREFIX}.quick_help`],
      ['app_performance', `${PREFIX}.good_job_devs`],
      ['other', `${PREFIX}.other`],
    ],
  },
}
