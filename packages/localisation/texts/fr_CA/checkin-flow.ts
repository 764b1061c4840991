/*
 * Holds the Canadian French wording for checking in on an animal after a consultation. The groups
 * cover a recommended clinic visit, a general symptom check, a ten-day check with a satisfaction
 * rating, and the follow-up, reminder and feedback texts those answers can lead to. It is pure
 * data: the sole import is a type, so nothing from another module is needed at run time. Sentences
 * are completed later through animalName, vetName and bookingDatetime, which remain in the strings
 * as double-brace markers. Which answer leads to which text is decided by the code that reads
 * these keys, not by their order here.
 */
import type { Translations } from '../translations'

export const checkin_flow: Translations['features']['checkin_flow'] = {
  clinic_checkin: {
    options: {
      not_planning_visit: 'Non, ce n’était pas nécessaire',
      planning_visit: 'Non, mais c’est prévu',
      visited_clinic: 'Oui',
    },
    subtitle: '{{vetName}} vous a recommandé une visite à la clinique. Dites-nous comment cela s’est passé',
    title: 'Avez-vous emmené {{animalName}} à une clinique?',
  },
  feedback_screen: {
    cancel_button: 'Annuler',
    feedback_received: 'Merci pour votre avis',
    feedback_received_subtitle: 'Il nous est précieux',
    feedback_required: 'Le texte est obligatoire',
    input_title: 'Qu’aimeriez-vous nous dire?',
    send_button: 'Envoyer votre avis',
    title: 'Donner votre avis',
  },
  further_recommendations: {
    articles: {
      subtitle: 'Lisez les derniers conseils de nos vétérinaires',
      title: 'Articles et conseils ',
    },
    food: {
      subtitle: 'Mise au point par nos vétérinaires',
      title: 'Nourriture',
    },
    go_home: 'Aller à l’accueil',
    offers: {
      subtitle: 'Découvrez les derniers rabais',
      title: 'Offres spéciales dans notre boutique',
    },
    title: 'Autres recommandations pour vous',
  },
  general_checkin: {
    options: {
      improved: 'Les symptômes se sont améliorés',
      still_present: 'Les symptômes sont toujours présents',
      worsened: 'Les symptômes se sont aggravés',
    },
    subtitle:
      'Nous voulions savoir comment va {{animalName}} depuis le dernier rendez-vous ({{bookingDatetime}} avec {{vetName}}).',
    title: 'Comment ça va?',
  },
  more_assistance: {
    confirm: {
      description:
        'Vous pouvez réserver un suivi en tout temps dans l’onglet Dossiers si vous voulez reparler de ce dossier avec nos praticiens.',
      title: 'Aucun problème!',
    },
    description:
      'Nos praticiens sont là pour vous aider. Au besoin, vous pouvez déjà réserver un suivi. Vous pouvez aussi attendre si {{animalName}} semble prendre du mieux.',
    improved_symptoms: {
      description: 'Nos praticiens sont là pour vous aider quand vous en avez besoin.',
      new_description:
        '{{animalName}} va mieux? Quelle bonne nouvelle! Nos praticiens sont là pour vous aider quand vous en avez besoin.',
      title: 'Avez-vous encore besoin d’aide?',
    },
    need_extra_support: {
      subtitle: 'Si vous avez besoin d’autres conseils pour {{animalName}}, nous sommes là.',
      title: 'Besoin d’un coup de main?',
    },
    need_more_help: {
      description: 'Nous sommes là quand vous avez besoin de nous. D’ici là, prenez soin de vous.',
      title: 'Besoin d’aide?',
    },
    title: 'Avez-vous encore besoin d’aide?',
  },
  options: {
    all_good: 'Tout va bien maintenant',
    ask_me_again: 'Me le redemander dans 3 jours',
    follow_up: 'Réserver un suivi',
    issues_resolved: 'Les problèmes sont réglés',
    remind: 'Me le rappeler dans 3 jours',
    wait: 'Attendre un peu',
  },
  pills: {
    covered: 'Couvert',
  },
  reminder_confirmation: 'Nous vous enverrons un rappel',
  symptoms_improved: {
    subtitle: 'Si vous avez besoin d’aide pour ce dossier, vous pouvez réserver un suivi dans ses détails.',
    title: '{{animalName}} va mieux\u00a0: quelle bonne nouvelle!',
    view_case: 'Voir le dossier',
  },
  ten_day_checkin: {
    csat: {
      close_button: 'Fermer',
      satisfied: 'Très satisfaisante',
      skip: 'Passer',
      submitted_primary_button: 'Donner votre avis',
      submitted_subtitle: 'Vous aimeriez nous en dire plus sur votre expérience?',
      submitted_title: 'Merci!',
      subtitle:
        'Maintenant que votre dossier est réglé, nous aimerions savoir comment tout s’est passé. Comment évaluez-vous le soutien et les conseils reçus?',
      title: 'Comment était votre expérience?',
      unsatisfied: 'Très insatisfaisante',
    },
    options: {
      fully_recovered: 'Guérison complète',
      gotten_worse: 'État aggravé',
      showing_symptoms: 'Encore des symptômes',
    },
    subtitle: 'Dites-nous si {{animalName}} est en bonne santé pour que nous puissions fermer le dossier.',
    title: 'Comment va {{animalName}} maintenant?',
  },
  worsened: {
    description:
      'Réservez un suivi pour parler à un praticien. Il tiendra compte de tous les renseignements du dossier.',
    title: 'Nous sommes là pour vous aider',
  },
}
