/*
 * Groups the Norwegian Bokmål text of several small features, chiefly the account page with its
 * profile fields, biometric login and pet refresh. Each feature is a separate export.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * resync_up_to_date_* reports that nothing new was found, whereas resync_updated_message reports
 * that details did change. The error subtitle is a template literal because it embeds the portal
 * value from contacts when the module loads.
 */
export const account: Translations['features']['account'] = {
  biometrics: {
    biometric_login: 'Biometrisk innlogging',
    face_id: 'Face ID',
    toggle_description: 'Da logger du inn raskere',
    touch_id: 'Touch ID',
  },
  edit: 'Rediger',
  edit_account_button: 'Rediger konto',
  edit_title: 'Rediger kontoen din',
  email: 'E-post',
  first_name: 'Fornavn',
  first_name_required: 'Skriv fornavnet ditt',
  last_name: 'Etternavn',
  last_name_required: 'Skriv etternavnet ditt',
  logout_button: 'Logg ut',
  ok: 'Ok',
  phone_number: 'Telefonnummer',
  resync_button: 'Oppdater kjæledyrene dine',
  resync_error_subtitle: `Sjekk kjæledyrene og forsikringen din på ${contacts.insurerPortal}, og prøv igjen.`,
  resync_error_title: 'Vi klarte ikke å oppdatere kjæledyrene dine',
  resync_load_title: 'Henter kjæledyrene dine\u00a0…',
  resync_success_message: 'Hentet!',
  resync_up_to_date_message: 'Det er ingen nye opplysninger om kjæledyrene dine',
  resync_up_to_date_title: 'Alt er oppdatert',
  resync_updated_message: 'Opplysningene om kjæledyrene dine er oppdatert',
}

export const animal: Translations['features']['animal'] = {
  not_provided: 'Ikke oppgitt',
}

export const login: Translations['features']['login'] = {
  title: 'Logg inn',
}

export const shop: Translations['features']['shop'] = {
  tab_name: 'Butikk',
}
