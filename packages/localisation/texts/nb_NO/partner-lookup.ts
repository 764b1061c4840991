/*
 * Holds the Norwegian Bokmål labels for a short form that finds an owner's insured pets by email
 * and postal code.
 */
import type { Translations } from '../translations'

export const partner_lookup: Translations['features']['partner_lookup'] = {
  add_policy: {
    subtitle: 'Vi kobler kjæledyret ditt til forsikringen, så du får fordelene som følger med.',
    title: 'Legg til opplysninger om forsikringen din',
  },
  button: 'Fortsett',
  email_title: 'E-postadresse',
  loading: 'Henter kjæledyrene dine',
  postal_code_title: 'Postnummer',
}
