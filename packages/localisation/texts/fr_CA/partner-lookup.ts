/*
 * Canadian French texts for finding a customer's animals through an insurance policy, by email
 * address and postal code.
 */
import type { Translations } from '../translations'

/**
 * add_policy introduces the form and says why the details are asked for: linking the animal to the
 * insurance unlocks the included benefits.
 */
export const partner_lookup: Translations['features']['partner_lookup'] = {
  add_policy: {
    subtitle: 'Nous lierons votre animal à l’assurance pour que vous profitiez des avantages inclus.',
    title: 'Ajoutez les renseignements de votre police d’assurance',
  },
  button: 'Continuer',
  email_title: 'Adresse courriel',
  loading: 'Récupération de vos animaux',
  postal_code_title: 'Code postal',
}
