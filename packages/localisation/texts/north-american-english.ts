/*
 * Supplies a sparse tree of English wordings, nested under the same component, feature and utility
 * keys as the full catalogs. A key that is absent here has no North American wording of its own in
 * this object, so a text may depend on a neighbour that is not listed: the weight tips give step_1
 * and step_3 but not step_2, yet step_3 speaks of "the second number". Wordings used under several
 * keys sit in constants above the tree, while the placeholders in double braces stay in the
 * strings to be filled in later.
 */
import type { TextChanges } from './merge-texts'

/**
 * Shared by the healthy result of both the cat and the dog dental assessment, so the wording has
 * to suit either animal. It contains {{animalName}}, which means both places must supply that
 * value.
 */
const regularCheckups =
  'Great job! Healthy teeth help {{animalName}} to eat well and live without pain. Some dental problems can’t be seen from the outside, so regular checkups with a vet are still important.'
/**
 * Fills four keys: the journal labels under animals and appointments, plus case_journal and
 * case_journal_title under cases. The two journal status texts under home, and the sentence in the
 * next constant, spell the phrase out in lower case inside a longer sentence, so renaming the term
 * means editing those by hand as well.
 */
const consultationNotes = 'Consultation notes'
/**
 * Used as the third step of the behavior counseling, default and nutritional counseling services.
 * A service that needs a different last step should get its own string at its key, since a change
 * here alters all three.
 */
const notesAfterCall = 'After the call, you can access the consultation notes in the app.'

/** Where Americans and Canadians say it the same way, but not the British. */
export const northAmericanEnglish: TextChanges = {
  components: {
    lookup: {
      dialog_animal_message:
        "We couldn't find any insurance policy for your pet. Please log in to <a href='{{url}}'>{{partner}}</a> and check if your policy is still valid.",
      dialog_resync_message:
        "We couldn't find any pets. Wait a moment and try again or log in to <a href='{{url}}'>[{{partner}}]</a> and check if your policy is still valid.",
    },
    media: {
      upload_photo_file_too_large_caption:
        'The file you are trying to upload is too big. Please select a smaller file.',
    },
  },
  features: {
    animal_health: {
      animal_health_assessments_section: { review_result: 'Review result' },
      body_condition: { check_again: 'Check again' },
      charts: { ranges: { all_time: 'All time' } },
      dental_assessment_cat: {
        evaluation: {
          healthy: { result: { explanation: regularCheckups } },
          needs_attention: { advice: { title: 'What to do now' } },
        },
      },
      dental_assessment_dog: {
        evaluation: {
          healthy: { result: { explanation: regularCheckups } },
          needs_attention: { advice: { title: 'What to do now' } },
        },
      },
      weight_tracker: {
        all_health_checks: 'View all health checks',
        tips: {
          step_1: 'Step on the scale and note your own weight.',
          step_3: '{{animalName}} weight: the second number minus the first.',
          subtitle: 'If you can lift your pet safely, your bathroom scale is all you need.',
        },
      },
    },
    animals: {
      delete_error_action: 'OK',
      healthy_pet_question_screen: { options: { browsing: 'No, I’ll just look around' } },
      insurance_details: { remove_insurance_confirm_title: 'Remove insurance?' },
      journal: consultationNotes,
    },
    appointments: {
      journal: consultationNotes,
      screen_title: { queued_appointment_details: 'Waiting with {{name}}' },
    },
    booking: {
      applied_promo_code: 'Applied promo code',
      confirm_details: 'Confirm booking',
      failed_payment: {
        dialog_generic_message: 'Your payment didn’t go through. Please try again with another payment method.',
      },
      no_service_available_message: 'No services are available right now. Please try again later.',
      promo_code_input_label: 'Add promo code',
      remove_promo_code: { message: 'Are you sure you want to remove the promo code?' },
    },
    cases: {
      case_clinic_referral: { clinic_not_found: 'Clinic data not found.' },
      case_journal: consultationNotes,
      case_journal_title: consultationNotes,
      screen_title: { queued_appointment_details: 'Waiting with {{name}}' },
      vet_license_number: 'License number:',
    },
    checkin_flow: {
      more_assistance: { need_more_help: { description: 'We’re here whenever you need us. Until then, take care.' } },
    },
    consultation: {
      chat: { type_message: 'Type a message' },
      flashlight_not_supported: 'Your device does not support using the camera and flashlight at the same time.',
    },
    home: {
      health_check: { home_section_title: "{{petName}}'s health" },
      journal_signed_status: '{{vet}} shared the consultation notes with you',
      preparing_journal_status:
        'Your consultation notes for the last appointment are in progress and will be available soon.',
      product_recommendations_subtitle: 'Products that {{vet}} recommended in your call on {{date}}: {{quantity}}',
      welcome_dialog_button: 'OK',
    },
    identity: {
      change_country_dialog_message: 'To change your country you will have to select the new country and log in again.',
      confirm_email_inbox:
        'You’re one click away from confirming your email address. Please check your inbox for instructions.',
      memberships: {
        health_checkups: 'Health checkups',
        membership_check: { confirm_no_membership: 'OK, good to know' },
      },
    },
    lookup: {
      animal_validation: {
        unable_validate_subtitle:
          "Please make sure to select the right insurance and add your policy details again. If you're not covered anymore, you can continue without insurance too.",
        unable_validate_subtitle_no_valid_policy:
          'We successfully connected to your insurance provider, but we were unable to find an active policy for the selected pet type.\nPlease make sure to select the right insurance and add your policy details again. If you’re not covered anymore, you can continue without insurance too.',
      },
      email_verification: {
        other_info:
          'Check your inbox and, if it isn’t there, your spam folder. Follow the verification link in that email to continue.',
      },
      invite_policy_holder_screen: {
        help_dialog_description:
          'If you need immediate help, you can continue without adding your policy. Do you want to continue without insurance and pay for the appointment yourself?',
      },
      no_integration: { dob_title: 'Date of birth' },
    },
    partner_lookup: { loading: 'Retrieving your pets' },
    services: {
      details: {
        behavior_counseling_third_step: notesAfterCall,
        default_service_third_step: notesAfterCall,
        nutritional_counseling_third_step: notesAfterCall,
      },
    },
  },
  utilities: { permissions: { enable_access_media_title: 'Allow photo access' } },
}
