/*
 * Builds the American English texts as a set of differences from the British ones rather than as a
 * full copy. The wording specific to the United States is written in `american`, then `mergeTexts`
 * combines it with `northAmericanEnglish`, which is passed first, to give the exported `enUS`.
 * Contact details come from the British folder's `contacts`, which also holds the American phone
 * number and email address, so they are maintained in one place. The merge runs once, when the
 * module loads.
 */
import { contacts } from '../en_GB/contacts'
import { mergeTexts, type TextChanges } from '../merge-texts'
import { northAmericanEnglish } from '../north-american-english'

const american = {
  components: { lookup: { dialog_primary_action: 'I understand' } },
  features: {
    animals: {
      add_animal_fur_color_title: 'What color is {{name}}?',
      fur_color: 'Fur Color',
      healthy_pet_recommendation_screen: {
        options: {
          behavior_counseling: { subtitle: 'Learn how a behaviorist can help', title: 'Behavior issues' },
        },
      },
      insure_animal_information:
        "Some insurers include Quilmar appointments with their coverage. Let us know about your policy, and we'll make sure you don't miss out.",
      tab_name: 'My Pets',
      tab_title: 'My Pets',
    },
    appointments: {
      dialogs: {
        cancel: {
          confirm: { message: 'Canceling this appointment will erase all booking details, including your pet’s case' },
          success: { title: 'Appointment canceled' },
        },
      },
    },
    booking: {
      slot: {
        currently_no_slots_caption:
          'There are no available times at the moment. If your pet needs help right away, contact the nearest emergency vet clinic. Otherwise, please try again later.',
      },
    },
    cases: {
      appt_cancelation_dialog_message:
        'Canceling this appointment will erase all booking details, including your pet’s case',
      appt_cancelation_success_dialog_title: 'Appointment canceled',
      case_appointment_subtitle: 'Details',
      dialogs: {
        leave_queue: {
          tick_submission: {
            confirm: { message: 'Canceling the request will erase all booking details, including your pet’s case' },
          },
        },
      },
    },
    checkin_flow: {
      more_assistance: {
        confirm: {
          description:
            'You can book a follow-up from the Cases tab any time you need to check in with our vets about this case.',
        },
        description:
          'Our vets are available to help. If you need to, you can already book a follow-up. You can also wait for now if you think {{animalName}} is on the mend.',
      },
    },
    home: {
      service_proactive_title: { behaviourist: 'Talk to a behaviorist' },
      welcome_dialog_subtitle:
        'We found the pets on your policy, which includes free vet consultations. Just select your pet on the home screen to book an appointment. ',
    },
    identity: {
      authentication_button: 'Log in',
      customer_support_email: contacts.supportEmail,
      subscription: {
        call_button: `Call ${contacts.americanSupportPhone}`,
        email_button: `Email ${contacts.americanSupportEmail}`,
        manage_subscription:
          'To manage your subscription please contact support. Our support is open weekdays 9:00 AM – 5:00 PM',
        subscription_canceled: 'Your subscription is canceled',
      },
    },
    lookup: {
      invite_policy_holder: 'Invite the policy holder',
      invite_policy_holder_screen: {
        description:
          'You can’t add this policy because you’re not the policy holder. Ask the policy holder to add the pet profile in the Quilmar app and invite you as an additional pet parent. If they don’t have an account yet, they’ll need to download the app and sign up first.',
        share_button: 'Share app with policy holder',
        title: 'Ask the policy holder to add this policy',
        wait_button: 'I’ll wait for the policy holder',
      },
      no_integration: {
        other_holder: {
          subtitle: 'Enter the details for the policy holder, so that we can verify your pet’s coverage.',
          title: 'Policy holder details',
        },
        postal_code_title: 'ZIP code',
      },
    },
    services: {
      details: { behavior_counseling_first_step: 'Select a time and book a call with a behaviorist.' },
      disabled: { behavior_counseling: 'Behaviorist' },
    },
  },
  global: {
    error_boundary: { try_again: 'I understand' },
    // Without a name: Americans know the application as Quilmar and as Orvinta.
    force_update: {
      description: 'A new version of the app is available. Please update now to get a smoother experience.',
    },
  },
} satisfies TextChanges

/** What Americans say in place of the British texts. */
export const enUS: TextChanges = mergeTexts(northAmericanEnglish, american)
