/*
 * Gathers the small Finnish text groups for the account page, pet details, login and shop, each
 * exported under its own name so that callers can pick one group. The account group is the largest
 * and is the one that uses the imported contacts, placing the insurer portal address in an error
 * message when the module loads. Since every group is declared with as const, its properties are
 * read-only to the type checker and plain strings keep their exact literal types.
 */
import { contacts } from '../en_GB/contacts'

/**
 * The resync texts cover separate outcomes of fetching pet data again: loading, failure, success
 * with changes and success with nothing new. Keep resync_updated_message and
 * resync_up_to_date_message distinct, since the first says the data was updated and the second
 * that it has not changed. The error subtitle is a template literal, so its address is fixed at
 * load time and needs no value from the caller.
 */
export const account = {
  biometrics: {
    biometric_login: 'Biometrinen kirjautuminen',
    face_id: 'Face ID',
    toggle_description: 'Näin kirjaudut nopeammin',
    touch_id: 'Touch ID',
  },
  edit: 'Muokkaa',
  edit_account_button: 'Muokkaa tiliä',
  edit_title: 'Muokkaa tiliä',
  email: 'Sähköposti',
  first_name: 'Etunimi',
  first_name_required: 'Lisää etunimesi',
  last_name: 'Sukunimi',
  last_name_required: 'Lisää sukunimesi',
  logout_button: 'Kirjaudu ulos',
  ok: 'Ok',
  phone_number: 'Puhelinnumero',
  resync_button: 'Hae lemmikin tiedot uudelleen',
  resync_error_subtitle: `Tarkista lemmikkisi ja vakuutuksesi osoitteessa ${contacts.insurerPortal} ja yritä sitten uudelleen.`,
  resync_error_title: 'Lemmikkiesi tietoja ei voitu päivittää',
  resync_load_title: 'Haetaan lemmikin tietoja…',
  resync_success_message: 'Tiedot haettu!',
  resync_up_to_date_message: 'Lemmikkisi tiedot eivät ole muuttuneet',
  resync_up_to_date_title: 'Kaikki on ajan tasalla',
  resync_updated_message: 'Lemmikkisi tiedot on päivitetty',
} as const

/**
 * The text means that no information is available, so it suits a value that is absent rather than
 * one that is still loading.
 */
export const animal = {
  not_provided: 'Ei tietoa',
} as const

export const login = {
  title: 'Kirjaudu',
} as const

export const shop = {
  tab_name: 'Kauppa',
} as const
