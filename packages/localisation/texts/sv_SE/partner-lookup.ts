import type { Translations } from '../translations'

export const partner_lookup: Translations['features']['partner_lookup'] = {
  add_policy: {
    subtitle: 'Vi kopplar ditt djur till försäkringen så att du får de förmåner som ingår.',
    title: 'Lägg till dina försäkringsuppgifter',
  },
  button: 'Fortsätt',
  email_title: 'E-postadress',
  loading: 'Hämtar dina djur',
  postal_code_title: 'Postnummer',
}
