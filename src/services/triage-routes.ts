import type { Animal } from '~/packages/service-access'
import type { RouteEntry } from '~/packages/navigation'
import type { Service } from './service'
import type {
  QuestionParams,
  TriageCheckpoint,
  TriageLongTextResponse,
  TriageMultipleChoiceResponse,
  TriageRecommendationResponse,
  TriageSingleChoiceResponse,
} from './triage-node'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RecommendationScreen: TriageRecommendationResponse
      TriageWelcomeScreen: QuestionParams
      SingleChoiceScreen: QuestionParams<TriageSingleChoiceResponse>
      MultipleChoiceScreen: QuestionParams<TriageMultipleChoiceResponse>
      FreeTextInputScreen: QuestionParams
      FreeTextAreaScreen: QuestionParams<TriageLongTextResponse>
      MediaUploadScreen: QuestionParams
      NumericInputScreen: QuestionParams
      ResumeJourneyScreen: { checkpoints: TriageCheckpoint[] }
      MultipleServices: { services: Service[]; animal: Animal }
    }
  }
}

export const TriageRoutes: RouteEntry[] = []
