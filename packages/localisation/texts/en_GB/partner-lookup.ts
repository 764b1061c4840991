/**
 * Supplies the British English wording for looking up a user's pets by email address and postal
 * code and for adding insurance policy information; these are fixed texts with no placeholders.
 */
export const partner_lookup = {
  add_policy: {
    subtitle: 'We will link your pet to the insurance to make sure you get your included benefits.',
    title: 'Add your insurance policy information',
  },
  button: 'Continue',
  email_title: 'Email Address',
  loading: 'Retrieve your pets',
  postal_code_title: 'Postal Code',
} as const
