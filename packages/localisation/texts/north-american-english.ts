import type { TextChanges } from './merge-texts'

const regularCheckups =
  'Great job! Healthy teeth help {{animalName}} to eat well and live without pain. Some dental problems can’t be seen from the outside, so regular checkups with a vet are still important.'

/** Where Americans and Canadians say it the same way, but not the British. */
export const northAmericanEnglish: TextChanges = {
  features: {
    animal_health: {
      animal_health_assessments_section: { review_result: 'Review result' },
      body_condition: { check_again: 'Check again' },
      charts: { ranges: { all_time: 'All time' } },
      dental_assessment_cat: { evaluation: { healthy: { result: { explanation: regularCheckups } } } },
      dental_assessment_dog: { evaluation: { healthy: { result: { explanation: regularCheckups } } } },
      weight_tracker: {
        all_health_checks: 'View all health checks',
        tips: {
          step_1: 'Step on the scale and note your own weight.',
          step_3: '{{animalName}} weight: the second number minus the first.',
          subtitle: 'If you can lift your pet safely, your bathroom scale is all you need.',
        },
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
    identity: { memberships: { health_checkups: 'Health checkups' } },
    lookup: {
      animal_validation: {
        unable_validate_subtitle:
          "Please make sure to select the right insurance and add your policy details again. If you're not covered anymore, you can continue without insurance too.",
        unable_validate_subtitle_no_valid_policy:
          'We successfully connected to your insurance provider, but we were unable to find an active policy for the selected pet type.\nPlease make sure to select the right insurance and add your policy details again. If you’re not covered anymore, you can continue without insurance too.',
      },
    },
  },
}
