/**
 * Supplies the British English wording for describing a bookable service, naming it when it is
 * disabled, and confirming the pet's details before medication is given. The steps under `details`
 * share a naming pattern, a service prefix followed by `_first_step`, `_second_step` or
 * `_third_step`, with `default_service` as the general veterinarian version. The prefixes don't
 * match the `disabled` keys one for one: `veterinary` has no steps of its own name, and
 * `tick_prescription` has no `disabled` entry. Double-brace names such as `{{dob}}` are ordinary
 * characters here, so they must keep matching the values supplied when the text is shown.
 */
export const services = {
  details: {
    behavior_counseling_first_step: 'Select a time and book a call with a behaviourist.',
    behavior_counseling_second_step: 'You will receive a video call via this app. Remember to have your pet with you.',
    behavior_counseling_third_step: 'After the call, you can access the journal in the app.',
    default_service_first_step: 'Select a time and book a call with a veterinarian.',
    default_service_information:
      'Please make sure your insurance policy information is up to date. Otherwise, you may be charged for appointments.',
    default_service_second_step: 'You will receive a video call via this app. Remember to have your pet with you.',
    default_service_third_step: 'After the call, you can access the journal in the app.',
    how_it_works: 'How it works',
    insurance_not_covered: '{{insuranceCompany}} doesn’t cover this service',
    no_insurance: 'No insurance',
    nutritional_counseling_first_step: 'Select a time and book a call with the vet team.',
    nutritional_counseling_second_step:
      'You will receive a video call via this app. Remember to have your pet with you.',
    nutritional_counseling_third_step: 'After the call, you can access the journal in the app.',
    prescription_drugs_first_step: 'Answer a few questions about your pet.',
    prescription_drugs_second_step: 'A vet reviews your answers.',
    prescription_drugs_third_step: 'You’ll find the prescription in the app.',
    tick_prescription_first_step: "Answer a few questions in the next steps — make sure you know your pet's weight.",
    tick_prescription_second_step:
      'A vet will review your answers and write a prescription. Sometimes, a video call with a vet might be needed.',
    tick_prescription_third_step: 'Prescription will be available online.',
  },
  disabled: {
    behavior_counseling: 'Behaviourist',
    nutritional_counseling: 'Diet and Nutrition',
    prescription_drugs: 'Tick and Flea Prevention',
    veterinary: 'Veterinarian',
    veterinary_technician: 'Preventive Care',
  },
  pet_details_dialog: {
    cancel_button: 'Cancel',
    confirm_button: 'Confirm',
    confirm_text:
      'I confirm that the details of the pet are correct and that this medication will only be given to the pet mentioned above',
    dob: 'Date of birth: {{dob}}',
    gender: 'Gender: {{gender}}',
    missing_info: {
      subtitle:
        "Our vets need to have complete information about your pet's date of birth and gender before you can book this service. Please add these details in your pet's profile.",
      title: 'Pet details missing',
    },
    name: 'Name: {{name}}',
    subtitle:
      'Please confirm that the following information is correct and that the medicine will only be used for this pet and no other animal or human:',
    title: 'Medication only for {{pet}}',
    type: 'Animal type: {{type}}',
  },
} as const
