/** The dialogs that open above any screen, by the names of their routes. */
export const DialogType = {
  Alert: 'Alert',
  Confirm: 'Confirm',
  NetworkErrorDialog: 'NetworkErrorDialog',
  ServerUnreachableDialog: 'ServerUnreachableDialog',
  UnauthorizedDialog: 'UnauthorizedDialog',
  CheckinFlowDialog: 'CheckinFlowDialog',
  CheckinFlowDeeplink: 'CheckinFlowDeeplink',
  CheckinFailedDialog: 'CheckinFailedDialog',
  FollowUpBookingDialog: 'FollowUpBookingDialog',
  MembershipPreselectedPartnerCheck: 'MembershipPreselectedPartnerCheck',
} as const

/** A failure that is being told is not told again. */
export const FAILURE_DIALOGS: readonly string[] = [
  DialogType.NetworkErrorDialog,
  DialogType.ServerUnreachableDialog,
  DialogType.UnauthorizedDialog,
]

export const isDialog = (routeName = '') => routeName in DialogType

/** It tells the owner something and asks nothing: a failure, or what can't be done. "OK" closes it. */
export const isNotice = ({ name, params = {} }: { name: string; params?: object }) =>
  FAILURE_DIALOGS.includes(name) ||
  (name === DialogType.Confirm &&
    !['secondaryButtonText', 'showCloseAction', 'onPrimaryButtonPress', 'dispatchAction'].some(
      answer => answer in params,
    ))

/** Dialogs and sheets are opened above a screen, which stays the one that the owner is on. */
export const liesAbove = (routeName = '') => isDialog(routeName) || routeName === 'BottomSheet'

export type DialogType = (typeof DialogType)[keyof typeof DialogType]
