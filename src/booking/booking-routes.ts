import { t, type PlainTextKey } from '~/packages/localisation'
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { colors, featureConfigurations } from '~/packages/theme'
import { EmptyScreen } from './concern-area/empty-screen'
import { CancelPayment } from './payment/cancel-payment'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SelectSlot: undefined
      FallbackSelectConcernAreaScreen: undefined
      CaseInformation: { redirectToSelectSlot?: boolean } | undefined
      WeightInformation: undefined
      BookingDetails: undefined
      PreparationInstructionsScreen: { showBookingCompleteDialog: boolean; animalId?: number } | undefined
      CompletePetProfile: undefined
      ConnectWithOurVetTeamScreen: undefined
      RequestPrescriptionScreen: undefined
      SingleConsultationPaymentScreen: undefined
      FollowUpBookingDialog: undefined
    }
  }
}

/** A back arrow and a title, which is looked up when it is drawn: it follows the language. */
const titled = (key: PlainTextKey) => () => createHeader({ title: t(key), showBackButton: true })

/** In the order in which a booking meets them. */
export const BookingRoutes: RouteEntry[] = [
  {
    name: 'SelectSlot',
    component: lazyScreen(async () => (await import('./select-slot/select-slot-screen')).SelectSlotScreen),
    options: titled('features.booking.select_a_time'),
  },
  {
    name: 'FallbackSelectConcernAreaScreen',
    component: featureConfigurations.triage.rollbackRecoverEnabled
      ? lazyScreen(
          async () =>
            (await import('./concern-area/fallback-select-concern-area-screen')).FallbackSelectConcernAreaScreen,
        )
      : EmptyScreen,
    options: createHeader({ title: ' ', showBackButton: true, headerBackground: colors.main }),
  },
  {
    name: 'CaseInformation',
    component: lazyScreen(
      async () => (await import('./case-information/case-information-screen')).CaseInformationScreen,
    ),
    options: titled('features.booking.describe_the_case'),
  },
  {
    name: 'WeightInformation',
    component: lazyScreen(async () => (await import('./weight/weight-information-screen')).WeightInformationScreen),
    options: createHeader({ title: ' ', showBackButton: true }),
  },
  {
    name: 'BookingDetails',
    component: lazyScreen(async () => (await import('./booking-details/booking-details-screen')).BookingDetailsScreen),
    options: titled('features.booking.confirm_details'),
  },
  {
    name: 'SingleConsultationPaymentScreen',
    component: lazyScreen(
      async () => (await import('./payment/single-consultation-payment-screen')).SingleConsultationPaymentScreen,
    ),
    options: () => ({
      ...createHeader({ title: t('global.payment'), showRightButton: true }),
      headerRight: CancelPayment,
    }),
  },
  {
    name: 'PreparationInstructionsScreen',
    component: lazyScreen(
      async () => (await import('./completion/preparation-instructions-screen')).PreparationInstructionsScreen,
    ),
    options: { headerShown: false, gestureEnabled: false },
  },
  {
    name: 'CompletePetProfile',
    component: lazyScreen(
      async () => (await import('./completion/complete-pet-profile-screen')).CompletePetProfileScreen,
    ),
    options: { headerShown: false },
  },
  {
    name: 'ConnectWithOurVetTeamScreen',
    component: lazyScreen(
      async () => (await import('./queue/connect-with-our-vet-team-screen')).ConnectWithOurVetTeamScreen,
    ),
    options: titled('features.booking.connect_with_our_vet_team'),
  },
  {
    name: 'RequestPrescriptionScreen',
    component: lazyScreen(async () => (await import('./queue/request-prescription-screen')).RequestPrescriptionScreen),
    options: titled('features.booking.request_prescription'),
  },
]

export const FollowUpBookingDialog = lazyScreen(
  async () => (await import('./follow-up/follow-up-booking-dialog')).FollowUpBookingDialog,
)

/** The dialogs of this feature that open above any screen. */
export const BookingDialogs: RouteEntry[] = [{ name: 'FollowUpBookingDialog', component: FollowUpBookingDialog }]
