export { useFetchMembershipsQuery } from './account/memberships/membership-api'
export { useHandleTokenReceived } from './authentication/use-handle-token-received'
export { useBiometrics } from './biometrics/use-biometrics'
export { useIsBiometricsSupported } from './biometrics/use-is-biometrics-supported'
export { hydrateEmailVerificationState } from './email-verification/email-verification-slice'
export { AccountScreen, IdentityDialogs, IdentityRoutes, IdentitySheetPages } from './identity-routes'
export { identityMiddlewares, identityReducers } from './identity-store'
export { noteAskedForPermissions, takeAskedForPermissions } from './permissions/asked-for-permissions'
export { useConsultationPermissions, wasAskedForPermissions } from './permissions/use-consultation-permissions'
export { useOnlyPushMessagePermissions } from './permissions/use-only-push-message-permissions'
export { usePermissions } from './permissions/use-permissions'
export { PermissionsRoutes } from './permissions-routes'
export type { PhoneForm } from './phone-verification/phone-form'
export { OtpInput, PhoneNumberInput } from './phone-verification/phone-inputs'
export {
  useConfirmPinMutation,
  useLazyCheckVerificationQuery,
  useResendVerificationMutation,
  useStartVerificationMutation,
} from './phone-verification/verification-api'
export { OtherTabs } from './signed-in/other-tabs'
export { ownerSignedOut } from './signed-in/owner-signed-out'
export { useInitialRoute } from './signed-in/use-initial-route'
export { useIsAuthenticated } from './signed-in/use-is-authenticated'
export { useLogout } from './signed-in/use-logout'
