/**
 * German texts for a short form that asks for email address and postcode to link an animal to its
 * insurance.
 */
export const partner_lookup = {
  add_policy: {
    subtitle: 'Wir verknüpfen dein Tier mit der Versicherung, damit du alle enthaltenen Leistungen bekommst.',
    title: 'Ergänze die Angaben zu deiner Versicherung',
  },
  button: 'Weiter',
  email_title: 'E-Mail-Adresse',
  loading: 'Deine Tiere werden abgerufen',
  postal_code_title: 'Postleitzahl',
} as const
