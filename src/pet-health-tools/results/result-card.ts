import type { QuestionnaireHealthTools } from '~/packages/constants'
import type { Animal } from '~/packages/service-access'

export type QuestionnaireTool = (typeof QuestionnaireHealthTools)[number]
export type DentalTool = Exclude<QuestionnaireTool, 'body_condition'>

export type BodyConditionResult = 'underweight' | 'healthy_weight' | 'overweight'
export type DentalResult = 'early_signs' | 'healthy' | 'needs_attention'

export type RecommendationAction =
  | { type: 'book-vet-service'; serviceId: number }
  | { type: 'record-weight' }
  | { type: 'open-device-browser' | 'open-in-app-browser'; link: string }

export interface RecommendationOption {
  /** Its text, and its name in analytics. */
  key: string
  icon: string
  primaryLabel: string
  action: RecommendationAction
}

/** What the owner reads on one card, in their language. */
export type ResultCard =
  | { type: 'result'; header: string; title: string; description: string; subtitle?: string; explanation: string }
  | { type: 'advice'; header: string; title: string; steps: string[] }
  | { type: 'recommendations'; header: string; title: string; options: RecommendationOption[] }

export interface EvaluatedPet {
  animal: Pick<Animal, 'name' | 'animalType'>
  /** When a stored result was made, as it is shown. */
  lastPerformedAt?: string
  countryId?: number
}

const results: Record<QuestionnaireTool, readonly string[]> = {
  body_condition: ['underweight', 'healthy_weight', 'overweight'] satisfies BodyConditionResult[],
  dental_assessment_dog: ['early_signs', 'healthy', 'needs_attention'] satisfies DentalResult[],
  dental_assessment_cat: ['early_signs', 'healthy', 'needs_attention'] satisfies DentalResult[],
}

/** The service may know results that there are no cards for. */
export const hasResultCards = (tool: QuestionnaireTool, result?: string | null): result is string =>
  !!result && !!results[tool]?.includes(result)
