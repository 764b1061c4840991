import type { HealthToolKey } from '~/packages/constants'
import type { RouteEntry, SheetPage } from '~/packages/navigation'
import type { ReminderOptionType } from './reminder-options'

interface WeightTrackerParams {
  animalId: number
  editMode?: boolean
  /** Back to where the owner came from, once the weight is saved. */
  goBackOnSave?: boolean
  /** The weight is a step of adding a pet. */
  isOnboarding?: boolean
}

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
      AnimalWeightTrackerScreen: WeightTrackerParams
      HealthToolWeightTrackerScreen: WeightTrackerParams
    }
    interface SheetParamList {
      SelectWeightTrackingReminderBottomSheet: { animalId: number; selectedReminderOption?: ReminderOptionType }
    }
  }
}

export const PetHealthToolsRoutes: RouteEntry[] = []

/** The pages that this feature shows in a bottom sheet. */
export const PetHealthToolsSheetPages: SheetPage[] = []
