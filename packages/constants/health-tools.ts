export type HealthToolKey = 'body_condition' | 'dental_assessment_dog' | 'dental_assessment_cat' | 'weight_tracker'

/** The health tools that ask questions; the weight tracker doesn't. */
export const QuestionnaireHealthTools = [
  'body_condition',
  'dental_assessment_dog',
  'dental_assessment_cat',
] as const satisfies HealthToolKey[]
