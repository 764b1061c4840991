import type { ParamsToCome, RouteEntry, SheetPage } from '~/packages/navigation'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      QuestionnaireHealthToolScreen: {
        animalId: number
        tool: string
        goBackOnFinish?: boolean
        closeBtnType?: 'close'
        lastPerformedAt?: string | null
        lastResult?: string | null
      }
      AnimalWeightTrackerScreen: ParamsToCome
      HealthToolWeightTrackerScreen: ParamsToCome
    }
    interface SheetParamList {
      SelectWeightTrackingReminderBottomSheet: ParamsToCome
    }
  }
}

export const PetHealthToolsRoutes: RouteEntry[] = []

/** The pages that this feature shows in a bottom sheet. */
export const PetHealthToolsSheetPages: SheetPage[] = []
