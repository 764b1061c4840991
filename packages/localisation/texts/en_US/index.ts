import { contacts } from '../en_GB/contacts'
import { mergeTexts, type TextChanges } from '../merge-texts'
import { northAmericanEnglish } from '../north-american-english'

const regularCheckups =
  'Great job! Healthy teeth help {{animalName}} to eat well and live without pain. Some dental problems can’t be seen from the outside, so regular checkups with a vet are still important.'

const american = {
  components: { lookup: { dialog_primary_action: 'I understand' } },
  features: {
    animal_health: {
      dental_assessment_cat: { evaluation: { healthy: { result: { explanation: regularCheckups } } } },
      dental_assessment_dog: { evaluation: { healthy: { result: { explanation: regularCheckups } } } },
    },
    animals: {
      add_animal_fur_color_title: 'What color is {{name}}?',
      fur_color: 'Fur Color',
      healthy_pet_recommendation_screen: {
        options: {
          behavior_counseling: { subtitle: 'Learn how a behaviorist can help', title: 'Behavior issues' },
        },
      },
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
      slot: { currently_no_slots_caption: 'There are no available times at the moment. Please try again later.' },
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
    home: { service_proactive_title: { behaviourist: 'Talk to a behaviorist' } },
    identity: {
      authentication_button: 'Log in',
      customer_support_email: contacts.supportEmail,
      memberships: { health_checkups: 'Health checkups' },
      subscription: {
        call_button: `Call ${contacts.americanSupportPhone}`,
        email_button: `Email ${contacts.americanSupportEmail}`,
        manage_subscription:
          'To manage your subscription please contact support. Our support is open weekdays 9:00 AM – 5:00 PM',
        subscription_canceled: 'Your subscription is canceled',
      },
    },
    lookup: {
      animal_validation: {
        unable_validate_subtitle:
          "Please make sure to select the right insurance and add your policy details again. If you're not covered anymore, you can continue without insurance too.",
        unable_validate_subtitle_no_valid_policy:
          'We successfully connected to your insurance provider, but we were unable to find an active policy for the selected pet type.\nPlease make sure to select the right insurance and add your policy details again. If you’re not covered anymore, you can continue without insurance too.',
      },
      invite_policy_holder: 'Invite the policy holder',
      invite_policy_holder_screen: {
        description:
          'You can’t add this policy because you’re not the policy holder. Ask the policy holder to add the pet profile in the Quilmar app and invite you as an additional pet parent. If they don’t have an account yet, they’ll need to download the app and sign up first.',
        share_button: 'Share app with policy holder',
        title: 'Ask the policy holder to add this policy',
        wait_button: "I'll wait for policy holder",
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
  global: { error_boundary: { try_again: 'I understand' } },
} satisfies TextChanges

/** What Americans say in place of the British texts. */
export const enUS: TextChanges = mergeTexts(northAmericanEnglish, american)
