export type HealthToolKey = 'body_condition' | 'dental_assessment_dog' | 'dental_assessment_cat' | 'weight_tracker'

/** The health tools that ask questions; the weight tracker doesn't. */
export const QuestionnaireHealthTools = [
  'body_condition',
  'dental_assessment_dog',
  'dental_assessment_cat',
] as const satisfies HealthToolKey[]

/** What the service knows of one pet and one health tool. Times are ISO 8601. */
export interface HealthToolRecord {
  tool: HealthToolKey
  title: string
  /** Null until the owner has used it. */
  lastPerformedAt: string | null
  /** Of the weight tracker the grams. */
  lastResult: string | null
  /** From then on the result should be renewed. */
  expiresAt: string | null
}
