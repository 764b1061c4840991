/*
 * Holds the British English wording for the account screen and a few small features, as plain
 * nested objects with no logic. The one value that isn't written out here is the insurer portal
 * address, which comes from `contacts`. `as const` gives each text its literal type and makes the
 * objects read-only to the compiler, though nothing is frozen at runtime.
 */
import { contacts } from './contacts'

/**
 * `resync_error_subtitle` is a template literal, so `${contacts.insurerPortal}` is filled in once,
 * when the module loads, and callers receive a finished sentence. The `resync_` texts cover
 * separate outcomes: a run that changed something uses `resync_updated_message`, one that found no
 * difference uses the `resync_up_to_date_` pair, and a failure uses the `resync_error_` pair. Keep
 * the unchanged case apart from the failure, because its text tells the user that nothing is
 * wrong.
 */
export const account = {
  biometrics: {
    biometric_login: 'Biometric login',
    face_id: 'Face ID',
    toggle_description: 'Use this to log in faster',
    touch_id: 'Touch ID',
  },
  edit: 'Edit',
  edit_account_button: 'Edit account',
  edit_title: 'Edit your account',
  email: 'Email',
  first_name: 'First name',
  first_name_required: 'First name is required',
  last_name: 'Last name',
  last_name_required: 'Last name is required',
  logout_button: 'Log out',
  ok: 'OK',
  phone_number: 'Phone number',
  resync_button: 'Re-sync pet information',
  resync_error_subtitle: `Please check your pets and your policy at ${contacts.insurerPortal}, then try again.`,
  resync_error_title: 'We couldn’t update your pets',
  resync_load_title: 'Retrieving pet information...',
  resync_success_message: 'Retrieved!',
  resync_up_to_date_message: 'Your pet info hasn’t changed',
  resync_up_to_date_title: 'All up to date',
  resync_updated_message: 'Your pet info is updated',
} as const

export const animal = {
  not_provided: 'Not provided',
} as const

export const login = {
  title: 'Login',
} as const

export const shop = {
  tab_name: 'Shop',
} as const
