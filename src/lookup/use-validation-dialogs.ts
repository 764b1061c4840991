/*
 * Builds the confirm dialogs around an insurance check, with buttons tied to ready-made redux
 * actions rather than callbacks. Nothing is awaited here: the decision travels through the
 * validation state, which useValidationChoices watches. One dialog can lead to another, since the
 * second button of the connect dialog asks for the one about booking without insurance.
 */
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import {
  addInsurance,
  approveWithoutInsuranceBooking,
  goToPetProfile,
  removeInsurance,
  showWithoutInsuranceDialog,
} from './animal-validation-slice'

/** What owners are asked when the insurance of a pet doesn't simply cover the booking. */
export const useValidationDialogs = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.animal_validation' })
  const { showConfirm } = useGlobalDialog()

  return {
    // The first button is given no action, so only the second one dispatches anything.
    showConnectError: () =>
      showConfirm({
        title: t('cant_connect_title'),
        message: t('cant_connect_subtitle'),
        buttonText: t('cant_connect_button'),
        secondaryButtonText: t('cant_connect_secondary_button'),
        secondaryDispatchAction: showWithoutInsuranceDialog(true),
      }),
    showValidationError: () =>
      showConfirm({
        title: t('unable_validate_title'),
        message: t('unable_validate_subtitle'),
        buttonText: t('unable_validate_button'),
        dispatchAction: addInsurance(),
        secondaryButtonText: t('unable_validate_secondary_button'),
        secondaryDispatchAction: removeInsurance(),
        showCloseAction: true,
      }),
    // Differs from showValidationError in the message and in the first button, which dispatches
    // goToPetProfile instead of addInsurance; removal stays the second way out.
    showNoValidPolicy: () =>
      showConfirm({
        title: t('unable_validate_title'),
        message: t('unable_validate_subtitle_no_valid_policy'),
        buttonText: t('unable_validate_button_no_valid_policy'),
        dispatchAction: goToPetProfile(),
        secondaryButtonText: t('unable_validate_secondary_button'),
        secondaryDispatchAction: removeInsurance(),
        showCloseAction: true,
      }),
    /** The insurance stays on the pet, so the owner must agree to pay alone. */
    askWithoutInsurance: () =>
      showConfirm({
        title: t('without_insurance_title'),
        message: t('without_insurance_subtitle'),
        buttonText: t('without_insurance_button'),
        dispatchAction: approveWithoutInsuranceBooking(),
        secondaryButtonText: t('without_insurance_cancel'),
        secondaryDispatchAction: showWithoutInsuranceDialog(false),
      }),
  }
}
