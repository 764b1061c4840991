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
export { useRemoveInsuranceMutation, useValidateAnimalInsuranceMutation } from './lookup-api'
export { LookupRoutes } from './lookup-routes'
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
