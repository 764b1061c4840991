/*
 * Supplies the Danish labels for a short form that adds a policy by e-mail address and postal
 * code.
 */
import type { Translations } from '../translations'

/**
 * The add_policy texts are the same as those under no_integration in the lookup group, so a
 * rewording there is needed here as well.
 */
export const partner_lookup: Translations['features']['partner_lookup'] = {
  add_policy: {
    subtitle: 'Vi knytter dit kæledyr til forsikringen, så du får de fordele, der følger med.',
    title: 'Tilføj oplysninger om din forsikring',
  },
  button: 'Fortsæt',
  email_title: 'E-mailadresse',
  loading: 'Henter dine kæledyr',
  postal_code_title: 'Postnummer',
}
