/**
 * Gives the Finnish labels for finding a user's pets through a partner by email address and postal
 * code, repeating the add_policy, email and postal code wording of lookup.no_integration, so a
 * change of wording there usually belongs here as well.
 */
export const partner_lookup = {
  add_policy: {
    subtitle: 'Liitämme lemmikkisi vakuutukseen, jotta saat varmasti siihen kuuluvat edut.',
    title: 'Lisää vakuutuksesi tiedot',
  },
  button: 'Jatka',
  email_title: 'Sähköpostiosoite',
  loading: 'Lemmikkejäsi haetaan',
  postal_code_title: 'Postinumero',
} as const
