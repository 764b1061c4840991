/*
 * Gives the British English wording for linking a pet to an insurance policy, from choosing the
 * insurer and proving who the policyholder is to picking the right pet and showing the cover. Two
 * kinds of substitution meet here. Values from contacts are built into the strings once, when the
 * module loads, whereas double-brace names remain as placeholders for the caller to fill at
 * display time. Many steps have their own skip or continue-without-insurance label, and the
 * failure texts are split by cause so that the user is told what to do next.
 */
import { contacts } from './contacts'

/**
 * The BankID and share texts use backticks because they insert a contacts value; inside them, only
 * the dollar form is evaluated by TypeScript, so {{bankid}} and {{pet}} survive as placeholders.
 * In the BankID text the link target comes from the caller but the visible label comes from
 * contacts, so the two must be kept in step. The no_valid_policy variants are for a provider that
 * answered but had no active policy for the pet type, unlike cant_connect, which advises waiting.
 * With maxPerYear "3", coverage_limited reads "3 per year"; unlimited cover has its own text and
 * needs no value. The as const keeps keys and strings as exact read-only types, at compile time
 * only.
 */
export const lookup = {
  animal_holder: {
    other_title: 'No, the policy is in someone else’s name',
    owner_title: 'Yes, the policy is in my name',
    skip: 'Skip for now',
    title: 'Are you the policy holder with {{ insuranceName }} for {{ animalName }}?',
  },
  animal_validation: {
    cant_connect_button: 'Try again later',
    cant_connect_secondary_button: 'Continue without insurance',
    cant_connect_subtitle:
      'Please wait a few minutes and try again. If you need to book an appointment ASAP, you can also continue without insurance.',
    cant_connect_title: "Can't connect to insurance",
    insurance_removed: 'Insurance Removed',
    something_wrong: 'Something went wrong',
    unable_validate_button: 'Add insurance again',
    unable_validate_button_no_valid_policy: 'Edit pet and insurance',
    unable_validate_secondary_button: 'Continue without insurance',
    unable_validate_subtitle:
      "Please make sure to select the right insurance and add your policy details again. If you're not covered any more, you can continue without insurance too.",
    unable_validate_subtitle_no_valid_policy:
      'We successfully connected to your insurance provider, but we were unable to find an active policy for the selected pet type.\nPlease make sure to select the right insurance and add your policy details again. If you’re not covered any more, you can continue without insurance too.',
    unable_validate_title: 'Unable to validate policy',
    without_insurance_button: 'Continue',
    without_insurance_cancel: 'Cancel',
    without_insurance_subtitle:
      "Take note that you'll be paying for the cost of the appointment yourself. Your insurance provider can't reimburse this.",
    without_insurance_title: 'Continue without insurance?',
  },
  authenticate_bankid: {
    close_message: 'OK',
    failed_qr: {
      subtitle: `Start the BankID app and scan the QR code. Make sure that the app is up to date. If you don’t have the app, install it and get a BankID from your bank: <a href='{{bankid}}'>${contacts.bankIdInstallation}</a>`,
      title: 'Failed to scan the QR code',
    },
    irrelevant_qr: {
      subtitle: 'Something unexpected went wrong. Please wait a few minutes and try again.',
      title: 'The QR code is irrelevant',
    },
    skip: 'Verify insurance account later',
    step1: 'Start the BankID app on phone or tablet.',
    step2: 'Tap the QR code button in the app.',
    step3: 'Point the camera at the QR code below.',
    title: 'The policy holder should follow these steps',
  },
  bank_id: {
    button: 'Continue',
    info: "We'll use the Social Security Number of the policy holder to import the pet information from {{ insuranceName }}",
    other_info:
      '{{ insuranceName }} requires MobileBankID to verify the policy holder. Follow the instructions in the next view.',
    skip: 'Skip for now',
    title: 'Authenticate with BankID',
  },
  continue: 'Continue',
  email_verification: {
    failed_message: 'Something went wrong',
    failed_title: 'Verification failed',
    info: 'We sent an email to {{ emailAddress }} so we can confirm it is your address.',
    other_info:
      'Check your inbox and eventually your spam folder. Follow the verification link in that email to continue.',
    resend_message: 'Verification email has been resent',
    resend_title: 'Successfully resent',
    send_again: 'Send the confirmation email again',
    title: 'Check your inbox',
    verify_later: 'Verify the email later',
  },
  error_dialog_confirm: 'OK',
  error_dialog_title: 'Something went wrong',
  insurance: {
    button: 'Skip for now',
    no_insurance_companies: 'No insurance companies found.',
    success_message: 'Insurance is added',
    title: 'Select your insurance',
    verifying_insurance: 'Verifying insurance details...',
  },
  insurance_lookup: {
    error: 'No insurance policy found',
    loading: 'Connecting to your insurance...',
    success: 'Successfully connected to {{insuranceName}}',
  },
  invite_policy_holder: 'Invite the policyholder',
  invite_policy_holder_screen: {
    description:
      'You can’t add this policy because you’re not the policyholder. Ask the policyholder to add the pet profile in the Quilmar app and invite you as an additional pet parent. If they don’t have an account yet, they’ll need to download the app and sign up first.',
    help_dialog_cancel_button: 'Cancel',
    help_dialog_continue_button: 'Continue',
    help_dialog_description:
      'If you need immediate help you can continue without adding your policy. Do you want to continue without an insurance as a self-payer?',
    help_dialog_title: 'Continue without insurance',
    help_now_button: 'I need help now',
    share_button: 'Share app with policyholder',
    share_message: `Hi! Could you create a Quilmar account and a pet profile for {{pet}}, so that I can use the insurance policy?\n${contacts.appDownload}\n\nHere’s how:\n1. Open the invitation link to create your account.\n2. Add a pet profile for {{pet}} and add the policy.\n3. Answer "Yes" when asked whether the pet has more than one pet parent, and follow the instructions.`,
    title: 'Ask the policyholder to add this policy',
    wait_button: "I'll wait for policyholder",
  },
  logout_action: 'Log out',
  no_integration: {
    add_policy: {
      subtitle: 'We will link your pet to the insurance to make sure you get your included benefits.',
      title: 'Add your insurance policy information',
    },
    button: 'Next',
    dob_title: 'Your date of birth',
    email_title: 'Email address',
    first_name_title: 'First Name',
    last_name_title: 'Last Name',
    mobile_number_title: 'Mobile number',
    other_holder: {
      subtitle: 'Enter the details for the policyholder, so that we can verify your pet’s cover.',
      title: 'Policyholder details',
    },
    policy_holder: {
      subtitle: 'Enter the information as it appears on your policy to ensure you get your included benefits.',
      title: 'Check your insurance policy details',
    },
    policy_number_title: 'Policy Number',
    postal_code_title: 'Postal Code',
    skip: 'Skip for now',
    ssn_title: 'Personal identity number',
  },
  phone_verification: {
    failed_message: 'Wrong phone number entered',
    failed_resend_message: 'Unable to resend the code',
    failed_resend_title: 'Resending failed',
    failed_title: 'Verification failed',
    resend: 'Resend the PIN code',
    subtitle:
      'This is a new number that must first be confirmed. We have texted a 6 digit PIN to that number. Enter the PIN below.',
    success_message: 'Phone number is successfully verified',
    success_title: 'All good!',
    title: 'Confirm your number',
    wrong_otp: 'Wrong verification code entered',
  },
  retrieve_animals: 'Retrieving your pets',
  retrieve_animals_button: 'Retrieve your insured pets',
  select_animal: {
    in_use: {
      back: 'Go back',
      continue: 'Continue',
      subtitle: 'The pet is linked to another profile. Choose another pet or continue without the policy.',
      title: 'This pet is already in use',
    },
    not_found: {
      continue: 'Continue',
      subtitle: 'Please check with {{insuranceName}} that your policy is valid.',
      title: 'We couldn’t find your pet',
      website_redirect: 'Go to insurance website',
    },
    subtitle:
      'We found multiple pets for your policy. Just to be sure – which one is {{animalName}}? You can add the other pets later.',
    subtitle_alt_validation: 'We found multiple policies. Just to be sure – which one is {{animalName}}’s policy?',
    title: 'Which pet would you like to continue with?',
    title_alt_validation: "We couldn't match {{animalName}} with a policy",
  },
  successfully_linked: {
    confirm_button: 'Got it',
    coverage_info_title: "The policy is now linked to {{petName}}'s profile and covers the following:",
    coverage_limited: '{{maxPerYear}} per year',
    coverage_unlimited: 'Unlimited',
    main_title: 'Policy added',
  },
} as const
