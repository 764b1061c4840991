/*
 * German texts for the account screen, plus small groups for animals, login and the shop. The
 * contacts import from the en_GB folder fills one address into an account message when the module
 * loads.
 */
import { contacts } from '../en_GB/contacts'

/**
 * The resync texts separate three outcomes: an error, data that was already current and data that
 * was updated. Keep the last two distinct, since only resync_updated_message tells the user that
 * something changed.
 */
export const account = {
  biometrics: {
    biometric_login: 'Biometrische Anmeldung',
    face_id: 'Face ID',
    toggle_description: 'Damit meldest du dich schneller an',
    touch_id: 'Touch ID',
  },
  edit: 'Bearbeiten',
  edit_account_button: 'Konto bearbeiten',
  edit_title: 'Konto bearbeiten',
  email: 'E-Mail',
  first_name: 'Vorname',
  first_name_required: 'Bitte gib deinen Vornamen ein',
  last_name: 'Nachname',
  last_name_required: 'Bitte gib deinen Nachnamen ein',
  logout_button: 'Abmelden',
  ok: 'Ok',
  phone_number: 'Telefonnummer',
  resync_button: 'Tierdaten neu abrufen',
  resync_error_subtitle: `Bitte prüfe deine Tiere und deine Versicherung unter ${contacts.insurerPortal} und versuche es dann noch einmal.`,
  resync_error_title: 'Deine Tiere konnten nicht aktualisiert werden',
  resync_load_title: 'Tierdaten werden abgerufen\u00a0…',
  resync_success_message: 'Geschafft!',
  resync_up_to_date_message: 'An deinen Tierdaten hat sich nichts geändert',
  resync_up_to_date_title: 'Alles aktuell',
  resync_updated_message: 'Deine Tierdaten sind jetzt aktuell',
} as const

/**
 * Wording for an animal detail that has no value.
 */
export const animal = {
  not_provided: 'Keine Angabe',
} as const

export const login = {
  title: 'Anmelden',
} as const

export const shop = {
  tab_name: 'Shop',
} as const
