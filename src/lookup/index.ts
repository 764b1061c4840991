export {
  addInsurance,
  approveWithoutInsuranceBooking,
  goToPetProfile,
  partnerLookupReducers,
  removeInsurance,
  resetAnimalValidation,
  selectAnimalValidationState,
  selectPolicy,
  showWithoutInsuranceDialog,
} from './animal-validation-slice'
export { lookupMiddlewares, lookupReducers } from './bankid-qr-code-api'
export { hasInsurance } from './has-insurance'
export {
  useAddInsuranceMutation,
  useBindLookupAnimalMutation,
  useCheckLookupMutation,
  useGetPartnersQuery,
  useGetPartnersState,
  useGetValidationDataQuery,
  useLazyGetCoverageQuery,
  usePartnerLookupMutation,
  useRemoveInsuranceMutation,
  useResyncAnimalsMutation,
  useValidateAnimalInsuranceMutation,
} from './lookup-api'
export { LookupRoutes, PartnerLookup, ResyncAnimals } from './lookup-routes'
export { useLookup } from './lookup-run/use-lookup'
export { useConfirmInsuranceUpdate } from './use-confirm-insurance-update'
export { useValidateAnimal } from './use-validate-animal'
export {
  animalSelectedValidationEvent,
  sendValidationNotApprovedNoPoliciesEvent,
  sendValidationNotApprovedSelectPolicyEvent,
  sendValidationResultEvent,
  ValidationCompletedResult,
  ValidationNotApprovedNoPoliciesActionEvent,
  ValidationNotApprovedSelectPolicyActionEvent,
  ValidationResultEvent,
} from './validation-events'
