/*
 * Canadian French texts for the account, animal, login and shop features. Each export is a plain
 * object typed by its own branch of Translations, and nothing here runs beyond building these
 * objects. One text takes a value from the en_GB contacts while the module loads; the rest are
 * fixed.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * The resync_ texts cover loading, failure and two good outcomes: the animals' details were
 * updated, or nothing had changed. resync_error_subtitle needs its backticks, because
 * ${contacts.insurerPortal} is filled in by JavaScript at load time; in ordinary quotes it would
 * show up literally. The name comes from the British contacts, so a change there also reaches this
 * text.
 */
export const account: Translations['features']['account'] = {
  biometrics: {
    biometric_login: 'Connexion biométrique',
    face_id: 'Face ID',
    toggle_description: 'Pour vous connecter plus rapidement',
    touch_id: 'Touch ID',
  },
  edit: 'Modifier',
  edit_account_button: 'Modifier le compte',
  edit_title: 'Modifier votre compte',
  email: 'Courriel',
  first_name: 'Prénom',
  first_name_required: 'Le prénom est obligatoire',
  last_name: 'Nom de famille',
  last_name_required: 'Le nom de famille est obligatoire',
  logout_button: 'Déconnexion',
  ok: 'OK',
  phone_number: 'Numéro de téléphone',
  resync_button: 'Actualiser les renseignements',
  resync_error_subtitle: `Vérifiez vos animaux et votre police sur ${contacts.insurerPortal}, puis réessayez.`,
  resync_error_title: 'Nous n’avons pas pu actualiser vos animaux',
  resync_load_title: 'Récupération des renseignements...',
  resync_success_message: 'C’est fait!',
  resync_up_to_date_message: 'Les renseignements sur vos animaux n’ont pas changé',
  resync_up_to_date_title: 'Tout est à jour',
  resync_updated_message: 'Les renseignements sur vos animaux sont à jour',
}

/**
 * Fallback wording for a detail of the animal that has no value.
 */
export const animal: Translations['features']['animal'] = {
  not_provided: 'Non indiqué',
}

export const login: Translations['features']['login'] = {
  title: 'Connexion',
}

export const shop: Translations['features']['shop'] = {
  tab_name: 'Boutique',
}
