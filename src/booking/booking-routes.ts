import type { ParamsToCome, RouteEntry } from '~/packages/navigation'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SelectSlot: undefined
      FallbackSelectConcernAreaScreen: undefined
      CaseInformation: { redirectToSelectSlot?: boolean } | undefined
      WeightInformation: undefined
      BookingDetails: undefined
      PreparationInstructionsScreen: { showBookingCompleteDialog: boolean } | undefined
      CompletePetProfile: undefined
      ConnectWithOurVetTeamScreen: undefined
      RequestPrescriptionScreen: undefined
      SingleConsultationPaymentScreen: undefined
      FollowUpBookingDialog: ParamsToCome
    }
  }
}

export const BookingRoutes: RouteEntry[] = []

/** The dialogs of this feature that open above any screen. */
export const BookingDialogs: RouteEntry[] = []
