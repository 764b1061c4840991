/** Each of them opens a screen that asks. */
export const TRIAGE_QUESTION_TYPES = [
  'welcome_screen',
  'single_choice',
  'multiple_choice',
  'short_text',
  'long_text',
  'image_upload',
  'number',
] as const

export type TriageQuestionType = (typeof TRIAGE_QUESTION_TYPES)[number]

export interface EarlierAnswer {
  answerReference: string
  answerText: string
}

export interface TriageOption {
  id: string
  reference: string
  /** What the owner reads. */
  key: string
}

interface Node<Type extends string> {
  type: Type
  /** The question itself, or the heading of a recommendation. */
  key: string
  reference: string
  cta?: { buttonText?: string; description?: string }
  /** Comes with a question that was answered before. */
  history?: { answers?: EarlierAnswer[] }
}

export interface TriageSingleChoiceResponse extends Node<'single_choice'> {
  answers: TriageOption[]
}

export interface TriageMultipleChoiceResponse extends Node<'multiple_choice'> {
  answers: TriageOption[]
}

export type TriageShortTextResponse = Node<'short_text'>

export interface TriageLongTextResponse extends Node<'long_text'> {
  /** Only `false` lets the owner answer nothing. */
  required?: boolean
}

export interface TriageRecommendationResponse extends Node<'recommendation'> {
  recommendation: { serviceId: number | string }
}

/** One step of a journey. The service may come to send types that this version doesn't know. */
export type TriageNode =
  | TriageSingleChoiceResponse
  | TriageMultipleChoiceResponse
  | TriageShortTextResponse
  | TriageLongTextResponse
  | TriageRecommendationResponse
  | Node<'welcome_screen' | 'image_upload' | 'number'>

/** What a question's screen is opened with. One that a resumed journey puts below the latest question is still blank. */
export type QuestionParams<Question = Node<TriageQuestionType>> = Omit<Question, 'type'> & {
  hideHeaderBackButton: boolean
}

/** One question that was answered. */
export interface TriageCheckpoint {
  questionType: TriageQuestionType
  questionReference: string
  questionText: string
  answers: EarlierAnswer[]
}

export interface JourneyResponse {
  /** In the order of answering; none before the first answer. */
  checkpoints?: TriageCheckpoint[]
}

export interface TriageAnswer {
  appointmentId: number
  questionReference: string
  answers?: { reference: string | number; freeTextAnswer?: string; number?: string; isImage?: true }[]
}
