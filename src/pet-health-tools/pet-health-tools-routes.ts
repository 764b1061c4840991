/*
 * Declares the screens and the sheet page of the health tools, both for the type checker and for
 * the navigator. The global types say which params each name takes, while the exported lists tie
 * those names to components that are loaded lazily. A name has to be the same in both places, or
 * calls that type-check would lead to no route.
 */
import type { HealthToolKey } from '~/packages/constants'
import { createHeader, lazyScreen, type RouteEntry, type SheetPage } from '~/packages/navigation'
import { colors } from '~/packages/theme'
import type { ReminderOptionType } from './reminder-options'

interface WeightTrackerParams {
  animalId: number
  editMode?: boolean
  /** Back to where the owner came from, once the weight is saved. */
  goBackOnSave?: boolean
  /** The weight is a step of adding a pet. */
  isOnboarding?: boolean
}

/**
 * Merged into the navigation library's global types, which lets a screen's params be checked
 * wherever it is opened.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      QuestionnaireHealthToolScreen: {
        animalId: number
        tool: HealthToolKey
        goBackOnFinish?: boolean
        closeBtnType?: 'close'
        /** With a result that still holds, the screen opens on it. */
        lastPerformedAt?: string | null
        lastResult?: string | null
      }
      /**
       * Two names for one component with the same params, so that the routes can be told apart in
       * the navigation state.
       */
      AnimalWeightTrackerScreen: WeightTrackerParams
      HealthToolWeightTrackerScreen: WeightTrackerParams
    }
    interface SheetParamList {
      SelectWeightTrackingReminderBottomSheet: { animalId: number; selectedReminderOption?: ReminderOptionType }
    }
  }
}

const QuestionnaireHealthToolScreen = lazyScreen(
  async () => (await import('./questionnaire-screen/questionnaire-health-tool-screen')).QuestionnaireHealthToolScreen,
)
const AnimalWeightTrackerScreen = lazyScreen(
  async () => (await import('./weight-tracker/animal-weight-tracker-screen')).AnimalWeightTrackerScreen,
)
export const SelectWeightTrackingReminderBottomSheet = lazyScreen(
  async () =>
    (await import('./weight-tracker/select-weight-tracking-reminder-bottom-sheet'))
      .SelectWeightTrackingReminderBottomSheet,
)

const blankHeader = createHeader({ showBackButton: true, headerBackground: colors.main })

/**
 * The questionnaire hides the navigator's header because its views draw their own, and turns the
 * swipe gesture off so that a stray swipe doesn't leave it. The weight routes share a plain header
 * with a back button.
 */
export const PetHealthToolsRoutes: RouteEntry[] = [
  {
    name: 'QuestionnaireHealthToolScreen',
    component: QuestionnaireHealthToolScreen,
    options: { headerShown: false, gestureEnabled: false },
  },
  { name: 'HealthToolWeightTrackerScreen', component: AnimalWeightTrackerScreen, options: blankHeader },
  { name: 'AnimalWeightTrackerScreen', component: AnimalWeightTrackerScreen, options: blankHeader },
]

/** The pages that this feature shows in a bottom sheet. */
export const PetHealthToolsSheetPages: SheetPage[] = [
  { name: 'SelectWeightTrackingReminderBottomSheet', component: SelectWeightTrackingReminderBottomSheet },
]
