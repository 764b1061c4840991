import type { TextChanges } from './merge-texts'

/** Where Americans and Canadians say it the same way, but not the British. */
export const northAmericanEnglish: TextChanges = {
  features: {
    animal_health: {
      animal_health_assessments_section: { review_result: 'Review result' },
      body_condition: { check_again: 'Check again' },
      charts: { ranges: { all_time: 'All time' } },
      weight_tracker: {
        all_health_checks: 'View all health checks',
        tips: { step_3: '{{animalName}}’s weight is the second number minus the first.' },
      },
    },
    appointments: { screen_title: { queued_appointment_details: 'Waiting with {{name}}' } },
    booking: {
      applied_promo_code: 'Applied promo code',
      confirm_details: 'Confirm booking',
      promo_code_input_label: 'Add promo code',
      remove_promo_code: { message: 'Are you sure you want to remove the promo code?' },
    },
    cases: {
      case_clinic_referral: { clinic_not_found: 'Clinic data not found.' },
      screen_title: { queued_appointment_details: 'Waiting with {{name}}' },
      vet_license_number: 'License number:',
    },
    consultation: {
      chat: { type_message: 'Type a message' },
      flashlight_not_supported: 'Your device does not support using the camera and flashlight at the same time.',
    },
    home: { health_check: { home_section_title: "{{petName}}'s health" } },
  },
}
