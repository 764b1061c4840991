/*
 * Gathers the Danish text of four small features, each as its own export, so that they can be
 * picked up by name alongside the larger ones. The account group is the only one here that needs
 * the contacts import, for the insurer portal named in its error text.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * The resync_ keys word the stages of refreshing pets: loading, then fetched, already up to date,
 * updated or failed. resync_error_subtitle is a template literal, so contacts.insurerPortal is
 * inserted at module load and no token is left for the caller to fill. Face ID and Touch ID are
 * product names and stay untranslated.
 */
export const account: Translations['features']['account'] = {
  biometrics: {
    biometric_login: 'Biometrisk login',
    face_id: 'Face ID',
    toggle_description: 'Så logger du hurtigere ind',
    touch_id: 'Touch ID',
  },
  edit: 'Rediger',
  edit_account_button: 'Rediger konto',
  edit_title: 'Rediger din konto',
  email: 'E-mail',
  first_name: 'Fornavn',
  first_name_required: 'Skriv dit fornavn',
  last_name: 'Efternavn',
  last_name_required: 'Skriv dit efternavn',
  logout_button: 'Log ud',
  ok: 'Ok',
  phone_number: 'Telefonnummer',
  resync_button: 'Opdater dine kæledyr',
  resync_error_subtitle: `Tjek dine kæledyr og din forsikring på ${contacts.insurerPortal}, og prøv så igen.`,
  resync_error_title: 'Vi kunne ikke opdatere dine kæledyr',
  resync_load_title: 'Henter dine kæledyr\u00a0…',
  resync_success_message: 'Hentet!',
  resync_up_to_date_message: 'Der er ingen nye oplysninger om dine kæledyr',
  resync_up_to_date_title: 'Alt er opdateret',
  resync_updated_message: 'Oplysningerne om dine kæledyr er opdateret',
}

/**
 * Fallback wording for a pet detail that has no value; it reads "not stated".
 */
export const animal: Translations['features']['animal'] = {
  not_provided: 'Ikke oplyst',
}

export const login: Translations['features']['login'] = {
  title: 'Log ind',
}

export const shop: Translations['features']['shop'] = {
  tab_name: 'Butik',
}
