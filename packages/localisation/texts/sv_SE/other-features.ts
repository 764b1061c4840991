import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

export const account: Translations['features']['account'] = {
  biometrics: {
    biometric_login: 'Biometrisk inloggning',
    face_id: 'Face ID',
    toggle_description: 'Så loggar du in snabbare',
    touch_id: 'Touch ID',
  },
  edit: 'Ändra',
  edit_account_button: 'Ändra konto',
  edit_title: 'Ändra ditt konto',
  email: 'E-post',
  first_name: 'Förnamn',
  first_name_required: 'Ange ditt förnamn',
  last_name: 'Efternamn',
  last_name_required: 'Ange ditt efternamn',
  logout_button: 'Logga ut',
  ok: 'Ok',
  phone_number: 'Telefonnummer',
  resync_button: 'Uppdatera dina djur',
  resync_error_subtitle: `Kontrollera dina djur och din försäkring på ${contacts.insurerPortal} och försök sedan igen.`,
  resync_error_title: 'Vi kunde inte uppdatera dina djur',
  resync_load_title: 'Hämtar uppgifter om djuren\u00a0…',
  resync_success_message: 'Klart!',
  resync_up_to_date_message: 'Uppgifterna om djuren har inte ändrats',
  resync_up_to_date_title: 'Allt är aktuellt',
  resync_updated_message: 'Uppgifterna om djuren är uppdaterade',
}

export const animal: Translations['features']['animal'] = {
  not_provided: 'Inte angivet',
}

export const login: Translations['features']['login'] = {
  title: 'Logga in',
}

export const shop: Translations['features']['shop'] = {
  tab_name: 'Butik',
}
