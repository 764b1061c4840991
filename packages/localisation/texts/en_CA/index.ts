/*
 * Builds the Canadian English texts as a set of changes, not as a full catalog. The changes
 * written here are joined by mergeTexts with those common to North America, and the result leaves
 * as enCA. Wording needed in several places is kept in constants, so that one edit reaches each
 * use. These must stand above canadian, because it reads them while the module loads and a const
 * cannot be read before its declaration has run. Support addresses are filled in at that same
 * moment, while slots in double braces wait until the text is shown.
 */
import { contacts } from '../en_GB/contacts'
import { mergeTexts, type TextChanges } from '../merge-texts'
import { northAmericanEnglish } from '../north-american-english'

/**
 * Used for expecting_vet_assign under both appointments and cases, so the two screens cannot drift
 * apart. The home text vet_nurse_booked_info says the same thing but has to stay separate, because
 * its slot is called {{pet}} and not {{petName}}. Sharing this constant there would leave a slot
 * that its caller may not fill, so a change of wording has to be made in both places by hand.
 */
const callSoon = 'A practitioner will call you soon. Remember to have {{petName}} with you.'
/**
 * The nearer stage of the same wait: callSoon promises a call, this one says that someone is
 * already looking at the case. It serves expecting_vet_assign_soon under both appointments and
 * cases. With petName "Milo" it ends in "so keep Milo close by", so the slot has to read well in
 * the middle of a sentence.
 */
const callInAMoment =
  'A practitioner is looking at your case now. We’ll call in just a moment so keep {{petName}} close by.'
/**
 * Serves cancel_information under both appointments and cases. The 12 hours are only words, so a
 * change to the rule elsewhere does not alter them. As written, 12 hours is still in time: an
 * appointment 20 hours away, or exactly 12, can be cancelled by the reader, while one 5 hours away
 * calls for an email. The bold tags must stay a matching pair and need a display that understands
 * them. The address comes from contacts, which also feeds the email button under subscription, so
 * both show the same one.
 */
const cancelInformation = `Need to cancel? Do so at least <bold>12 hours</bold> before the scheduled time. If your appointment is sooner than that, write to ${contacts.telcoSupportEmail}.`
/**
 * Fills the booking advice in three evaluations: body condition, and the dental assessments for
 * cats and dogs. The key is not the same in each: body condition calls it
 * book_consultation_recommendation, the dental ones book_consultation. The similar sentence under
 * services.details, "Select a time and book a call with a practitioner.", is written out twice
 * there and does not follow this constant.
 */
const bookCall = 'Book a video call with a practitioner'
/**
 * Appears on four home cards: body condition, the dental assessments for cats and dogs, and the
 * weight tracker. It says "this assessment" without naming which, and that lets one sentence fit
 * them all; adding a word such as "dental" would make it wrong on the weight cards. All four must
 * be given petName.
 */
const updateResult = 'It’s time to update your result. Take a few minutes to repeat this assessment for {{petName}}.'
/** Shown as nothing: the words around it say enough. */
const blank = ' '

const canadian = {
  components: {
    lookup: {
      dialog_secondary_text:
        'Would you like to see a vet and pay for it yourself? You’re welcome to use the Quilmar app.',
    },
  },
  features: {
    animal_health: {
      all_health_assessments_screen: { title: 'Health assessments for {{petName}}' },
      animal_health_assessments_section: { section_title: 'Health assessments' },
      body_condition: {
        evaluation: {
          healthy_weight: {
            result: {
              explanation:
                'Well done! Keep up the measured meals and daily exercise, and repeat this assessment now and then. Talk to a vet if the weight changes without a clear reason.',
            },
          },
          recommendations: { book_consultation_recommendation: bookCall },
        },
        home_card: { assessment_type: 'Weight assessment', update_result_description: updateResult },
        welcome: { title: 'Weight assessment' },
      },
      dental_assessment_cat: {
        evaluation: { recommendations: { book_consultation: bookCall } },
        home_card: { update_result_description: updateResult },
      },
      dental_assessment_dog: {
        evaluation: { recommendations: { book_consultation: bookCall } },
        home_card: { update_result_description: updateResult },
      },
      weight_tracker: { home_card: { update_result_description: updateResult } },
    },
    animals: {
      animal_created_title: 'You’re almost there',
      animal_gender_question: "What is {{animalName}}'s sex?",
      animal_has_booked_appointments_dialog_message:
        'You can’t remove a pet if you have an active booking for it. Cancel your booking first.',
      animal_has_booked_appointments_dialog_title: 'You can’t remove this pet',
      assessment_pending: 'New assessment',
      breed_title: 'What breed is {{name}}?',
      delete_alert_title: 'Pet removed',
      delete_animal_profile: 'Remove pet',
      delete_dialog_delete_button: 'Remove',
      delete_dialog_message: 'Are you sure you want to remove your pet and all its health information?',
      delete_dialog_title: 'Remove pet?',
      delete_error_title: 'Your pet couldn’t be removed',
      empty_message: 'Add your pet to book a consultation with Wenlo.',
      empty_title: blank,
      gender: 'Sex',
      grey_label: { animal_gender: 'Sex', animal_type: 'Species' },
      healthy_pet_question_screen: {
        subtitle: 'Our practitioners are here to help with any health concern you might have for {{petName}}',
        title: 'Want to talk to a practitioner?',
      },
      healthy_pet_recommendation_screen: { options: { food_label: { title: 'Food' } } },
      insure_animal_information:
        "Some insurers include online vet consultations with their coverage. Let us know about your policy, and we'll make sure you don't miss out.",
      medical_records: 'Cases',
      medical_records_title: '{{name}} - Cases',
      tab_name: 'Pets',
      tab_title: 'Pets',
      type: 'Species',
    },
    appointments: {
      cancel_information: cancelInformation,
      dialogs: { cancel: { success: { message: blank } } },
      expecting_vet_assign: callSoon,
      expecting_vet_assign_soon: callInAMoment,
    },
    booking: {
      call_in_hr: 'Your appointment is in {{count}} hour.',
      call_in_hr_plural: 'Your appointment is in {{count}} hours.',
      call_in_minute: 'Your appointment is in {{count}} minute.',
      call_in_minute_plural: 'Your appointment is in {{count}} minutes.',
      case_information_guide:
        'Tell us what’s wrong, when it started and how your pet is feeling now. The practitioner reads this before the consultation.',
      completed_information_2: 'The practitioner will call you in this app',
      connect_with_our_vet_team: 'Connect with a practitioner',
      connect_with_out_vet_team_preamble:
        'You’ll be placed in a queue to speak to a practitioner. Make sure to keep your pet by your side.',
      describe_the_case: 'Book follow-up',
      multiple_service_selection_info_area: 'Good to know:',
      pet_presence_dialog: { message: 'The practitioner needs to see {{petName}} during the consultation.' },
      preparation_instructions: {
        step_2: { text: 'Have your device on hand as the practitioner will call you when it’s time' },
      },
      recording_information:
        'The recording of your video consultation is stored for 72 hours for quality and training purposes',
      reservation_expired_message: 'Please choose another time. You have 30 minutes to complete your booking.',
      select_a_time: 'Select a date and time',
      select_another_time: 'This time slot is no longer available',
      service: 'Consultation type',
      service_selection_info: 'Choose the service that suits your pet',
      set_permissions_caption:
        'By allowing push notifications, you can be alerted when the practitioner is available for your online appointment',
      show_same_vet_slots: 'Only show times with the same practitioner',
      slot: {
        currently_no_slots_caption:
          'There are no available times at the moment. If your pet needs help right away, contact the nearest emergency vet clinic. Otherwise, please check back tomorrow for newly added times or openings from cancellations.',
      },
      upcoming_info_part_2: 'The practitioner will call you in the app.',
      vet: 'Practitioner',
      video_call_with_vet_team: 'Video call with a practitioner',
      weight_information_explanation: 'Don’t know the exact weight? Your best guess is fine.',
    },
    cases: {
      appt_cancelation_success_dialog_message: blank,
      book_follow_up_another_vet_button: 'Book another practitioner',
      book_follow_up_same_vet_button: 'Book same practitioner',
      cancel_information: cancelInformation,
      cancellation_reasons: {
        emergency: 'Went to a clinic',
        other: 'Rather not say',
        scheduling_conflict: 'Schedule changed',
        subtitle: 'Help us improve our service by letting us know why.',
      },
      case_appointment_subtitle: 'Date, time, and consultation type',
      case_type: 'Area of concern',
      checkin_caption: 'Your practitioner, {{vet}}, wanted us to check in with you. ',
      current_status: 'Consult record',
      empty_state_message: 'When you book a consultation, you’ll find it and the practitioner’s advice here.',
      expecting_vet_assign: callSoon,
      expecting_vet_assign_soon: callInAMoment,
      follow_up_another_vet_available: 'Another practitioner is available',
      history: 'Booking reason',
      treatment: 'Recommendations',
      vet_licensed_in: 'Province:',
    },
    checkin_flow: {
      feedback_screen: { feedback_received: 'Thank you for your feedback' },
      further_recommendations: { food: { title: 'Food' } },
      more_assistance: {
        confirm: {
          description:
            'You can book a follow-up from the Cases tab any time you need to check in with our practitioners about this case.',
        },
        description:
          'Our practitioners are available to help. If you need to, you can already book a follow-up. You can also wait for now if you think {{animalName}} is on the mend.',
        improved_symptoms: {
          description: 'Our practitioners are ready to help whenever you need support.',
          new_description:
            'Great to hear that {{animalName}} is doing better. \u2028Our practitioners are ready to help whenever you need support.',
        },
      },
      symptoms_improved: { title: 'Great to hear {{animalName}} is doing better!' },
      ten_day_checkin: { csat: { submitted_subtitle: 'Want to give more details about your experience?' } },
      worsened: {
        description:
          'Book a follow-up to speak with a practitioner, who will take all the information from the case into account.',
      },
    },
    consultation: {
      join_call_dialog: { title: 'The practitioner is calling' },
      post_consultation_feedback: {
        comment: { success_message: blank },
        rating: {
          header: 'How satisfied are you\nwith the consultation?',
          hint_left: blank,
          hint_right: blank,
          vet: 'The practitioner',
          vet_approach: "The practitioner's approach",
        },
      },
      vet_default: 'a practitioner',
    },
    home: {
      book_info:
        "The practitioner will call you when it's time for the appointment. Remember to have {{pet}} with you.",
      booked_service_secondary_label: 'Video consult',
      checkin_status: 'How is {{pet}} doing? Your practitioner, {{vet}}, wanted us to check in with you. ',
      greeting: {
        multiple_pets: 'Our practitioners are ready to help. Which pet do you want to book an appointment for?',
        no_pets: 'Our practitioners are ready to help. Add your pet, then book an appointment.',
        single_pet: 'Our practitioners are ready to help. Book an appointment when it suits you.',
        vet_ready: 'Our practitioners are ready to help.',
      },
      vet_nurse_booked_info: 'A practitioner will call you soon. Remember to have {{pet}} with you.',
      video_call: 'Video consult',
    },
    identity: {
      cancel_appointment_on_address_edit_caption:
        'Your existing appointments are with practitioners who are only licensed to see pets at your previous address.\nCancel your appointments before updating your address.',
      care_disclaimer_info:
        'Dalbry Health Wenlo offers health and wellness consults for your pet and connects you with vets and vet technicians. In an emergency, go to the nearest open veterinary clinic right away.',
      delete_account_dialog_caption:
        'If you delete your account, you’ll lose your login to the app and all the information about your pets.',
      edit_email_screen: {
        errors: {
          contact_support:
            'You can’t change your email address in the app. Contact our support team and we’ll change it for you.',
        },
      },
      memberships: {
        enter_membership_code_subtitle: 'Enter the code or member ID to verify access and to unlock discounts.',
        error_submitting_code: 'Please check the code or member ID and try again.',
        membership_check: { title: 'Are you a member of a partner organization?' },
        search_organisation_placeholder: 'Enter the organization’s name',
        select_organisation_subtitle: 'Select your organization to verify access and to unlock discounts.',
      },
      subscription: { email_button: `Email ${contacts.telcoSupportEmail}` },
      tos_info: 'By continuing you agree to our terms of service.',
      welcome_title: 'Veterinary care you can trust',
    },
    lookup: {
      insurance: { title: 'Select your pet insurance' },
      invite_policy_holder_screen: { wait_button: 'I’ll wait for the policyholder' },
      no_integration: {
        other_holder: {
          subtitle: 'Enter the details for the policyholder, so that we can verify your pet’s coverage.',
        },
      },
    },
    services: {
      details: {
        default_service_first_step: 'Select a time and book a call with a practitioner.',
        default_service_information:
          'Please review your pet’s details and make sure they are up to date before you book.',
        nutritional_counseling_first_step: 'Select a time and book a call with a practitioner.',
      },
      disabled: { veterinary: 'Vet Consultation', veterinary_technician: 'Vet Technician Consultation' },
      pet_details_dialog: {
        confirm_text: 'I confirm that these details are correct and that only this pet will get the medication',
        gender: 'Sex: {{gender}}',
        missing_info: {
          subtitle:
            "Our practitioners need to know your pet's date of birth and sex before you can book this service. Please add these details in your pet's profile.",
        },
        type: 'Species: {{type}}',
      },
    },
    shared_animals: {
      animal_parents_invite_msg:
        "Hi! {{firstName}} {{lastName}} here, I'm inviting you to be a pet parent for {{animalName}} in the Wenlo app. If you accept, you can book an appointment for {{animalName}} and view the pet profile:",
    },
    triage: {
      loading_last_step: 'Fetching available appointments...',
      resume_journey_dialog_restart_button: 'Start again',
      resume_journey_dialog_resume_button: 'Resume booking',
      resume_journey_dialog_title: 'Resume your previous booking?',
    },
  },
  global: {
    error_boundary: {
      error_message_with_support:
        "We're sorry — something went wrong. Please try again. If the issue persists, please restart the app or contact our support team.",
    },
    force_update: {
      description:
        'A new version of the Wenlo app is available. Please update now to get a smoother experience with your app.',
    },
    payment: 'Payment details',
    veterinarian_short: 'Practitioner',
  },
  utilities: {
    permissions: {
      enable_access_message:
        'Go to your system settings and enable the camera and microphone permission for this app in order to use it for consultations.',
      enable_access_push_notification_message:
        'Go to your system settings and allow notifications for this app so that you don’t miss your consultation.',
      pre_permission_screen: { step_1: 'Receive an alert when your consultation starts' },
    },
  },
} satisfies TextChanges

/**
 * What Canadians read in place of the British texts. Their application calls vets and vet technicians practitioners, and a
 * call a consultation.
 */
export const enCA: TextChanges = mergeTexts(northAmericanEnglish, canadian)
