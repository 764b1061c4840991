import i18n from '~/packages/localisation'
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { colors } from '~/packages/theme'
import { fetchTriageScreens } from './fetch-triage-screens'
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

const withoutSwipeBack = { headerShown: false, gestureEnabled: false }

export const TriageRoutes: RouteEntry[] = [
  {
    name: 'RecommendationScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).RecommendationScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'TriageWelcomeScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).TriageWelcomeScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'SingleChoiceScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).SingleChoiceScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'MultipleChoiceScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).MultipleChoiceScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'FreeTextInputScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).FreeTextInputScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'FreeTextAreaScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).FreeTextAreaScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'MediaUploadScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).MediaUploadScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'NumericInputScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).NumericInputScreen),
    options: withoutSwipeBack,
  },
  {
    name: 'ResumeJourneyScreen',
    component: lazyScreen(async () => (await fetchTriageScreens()).ResumeJourneyScreen),
    options: { ...withoutSwipeBack, presentation: 'transparentModal' },
  },
  {
    name: 'MultipleServices',
    component: lazyScreen(
      async () => (await import('./service-choice/multiple-services-screen')).MultipleServicesScreen,
    ),
    options: ({ route }) =>
      createHeader({
        title: i18n.t('features.booking.multiple_services_screen_header', {
          petName: (route.params as ReactNavigation.RootParamList['MultipleServices']).animal.name,
        }),
        showBackButton: true,
        headerBackground: colors.main,
      }),
  },
]
