/*
 * Canadian French texts for the bookable services: how a service works step by step, names for
 * services that are disabled, and the dialog that confirms which animal a medicine is for. Values
 * such as the insurer or the pet's name are left as {{...}} placeholders to be filled in when the
 * text is shown. Placeholder names belong to the code that supplies the values, so they stay
 * untranslated.
 */
import type { Translations } from '../translations'

export const services: Translations['features']['services'] = {
  details: {
    behavior_counseling_first_step: 'Choisissez une heure et réservez un appel avec un spécialiste du comportement.',
    behavior_counseling_second_step:
      'Vous recevrez un appel vidéo dans cette application. N’oubliez pas d’avoir votre animal avec vous.',
    behavior_counseling_third_step: 'Après l’appel, vous trouverez les notes de consultation dans l’application.',
    default_service_first_step: 'Choisissez une heure et réservez un appel avec un praticien.',
    default_service_information:
      'Vérifiez les renseignements sur votre animal et assurez-vous qu’ils sont à jour avant de réserver.',
    default_service_second_step:
      'Vous recevrez un appel vidéo dans cette application. N’oubliez pas d’avoir votre animal avec vous.',
    default_service_third_step: 'Après l’appel, vous trouverez les notes de consultation dans l’application.',
    how_it_works: 'Comment ça marche',
    insurance_not_covered: '{{insuranceCompany}} ne couvre pas ce service',
    no_insurance: 'Aucune assurance',
    nutritional_counseling_first_step: 'Choisissez une heure et réservez un appel avec un praticien.',
    nutritional_counseling_second_step:
      'Vous recevrez un appel vidéo dans cette application. N’oubliez pas d’avoir votre animal avec vous.',
    nutritional_counseling_third_step: 'Après l’appel, vous trouverez les notes de consultation dans l’application.',
    prescription_drugs_first_step: 'Répondez à quelques questions sur votre animal.',
    prescription_drugs_second_step: 'Un vétérinaire examine vos réponses.',
    prescription_drugs_third_step: 'Vous trouverez l’ordonnance dans l’application.',
    tick_prescription_first_step:
      'Répondez à quelques questions aux prochaines étapes. Vous devrez connaître le poids de votre animal.',
    tick_prescription_second_step:
      'Un vétérinaire examinera vos réponses et rédigera une ordonnance. Un appel vidéo avec un vétérinaire est parfois nécessaire.',
    tick_prescription_third_step: 'L’ordonnance sera disponible en ligne.',
  },
  disabled: {
    behavior_counseling: 'Spécialiste du comportement',
    nutritional_counseling: 'Alimentation et nutrition',
    prescription_drugs: 'Prévention des tiques et des puces',
    veterinary: 'Consultation avec un vétérinaire',
    veterinary_technician: 'Consultation avec un technicien',
  },
  pet_details_dialog: {
    cancel_button: 'Annuler',
    confirm_button: 'Confirmer',
    confirm_text: 'Je confirme que ces renseignements sont exacts et que seul cet animal recevra le médicament',
    dob: 'Date de naissance\u00a0: {{dob}}',
    gender: 'Sexe\u00a0: {{gender}}',
    missing_info: {
      subtitle:
        'Nos praticiens doivent connaître la date de naissance et le sexe de votre animal avant que vous puissiez réserver ce service. Ajoutez ces renseignements à son profil.',
      title: 'Renseignements manquants',
    },
    name: 'Nom\u00a0: {{name}}',
    subtitle:
      'Veuillez confirmer que les renseignements suivants sont exacts et que le médicament sera donné uniquement à cet animal, et à aucun autre animal ni à aucune personne\u00a0:',
    title: 'Médicament réservé à {{pet}}',
    type: 'Espèce\u00a0: {{type}}',
  },
}
