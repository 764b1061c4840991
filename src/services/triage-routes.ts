import type { ParamsToCome, RouteEntry } from '~/packages/navigation'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RecommendationScreen: ParamsToCome
      TriageWelcomeScreen: ParamsToCome
      SingleChoiceScreen: ParamsToCome
      MultipleChoiceScreen: ParamsToCome
      FreeTextInputScreen: ParamsToCome
      FreeTextAreaScreen: ParamsToCome
      MediaUploadScreen: ParamsToCome
      NumericInputScreen: ParamsToCome
      ResumeJourneyScreen: ParamsToCome
      MultipleServices: ParamsToCome
    }
  }
}

export const TriageRoutes: RouteEntry[] = []
