/*
 * Provides the Canadian French text for pet health checks: body condition, teeth for cats and for
 * dogs, and a weight log with reminders. The checks follow a common path, from a home card and a
 * welcome page through the questions to a loading text and then a result with advice and
 * recommendations. Each result is keyed by its outcome, such as healthy or needs_attention, so the
 * evaluation selects a group and the page reads the same kinds of keys from it. The cat and dog
 * dental groups mirror each other in structure but differ in their advice, so a shared change has
 * to be made in both. The import is type-only and leaves nothing at run time.
 */
import type { Translations } from '../translations'

export const animal_health: Translations['features']['animal_health'] = {
  all_health_assessments_screen: {
    title: 'Évaluations de santé pour {{petName}}',
  },
  animal_health_assessments_screen: {
    not_available: 'Rien à afficher pour le moment. Revenez bientôt',
  },
  animal_health_assessments_section: {
    body_condition: {
      last_result: {
        healthy_weight: 'Poids santé',
        overweight: 'Surpoids',
        underweight: 'Poids insuffisant',
      },
    },
    check_again: 'Mettre à jour',
    check_now: 'Commencer',
    dental_assessment_cat: {
      last_result: {
        early_signs: 'Premiers signes',
        healthy: 'Dents saines',
        needs_attention: 'À faire examiner',
      },
    },
    dental_assessment_dog: {
      last_result: {
        early_signs: 'Premiers signes',
        healthy: 'Dents saines',
        needs_attention: 'À faire examiner',
      },
    },
    review_result: 'Revoir le résultat',
    section_title: 'Évaluations de santé',
  },
  body_condition: {
    check_again: 'Refaire l’évaluation',
    evaluation: {
      headers: {
        advice: 'Conseils',
        recommendations: 'Recommandations',
        result: 'Résultat',
        result_with_last_performed_at: 'Résultat du {{date}}',
      },
      healthy_weight: {
        result: {
          description: 'D’après vos réponses, {{animalName}} n’a besoin ni de perdre ni de prendre du poids.',
          explanation:
            'Bravo! Continuez à mesurer les repas et à bouger chaque jour, et refaites cette évaluation de temps en temps. Parlez à un vétérinaire si le poids change sans raison claire.',
          subtitle: 'Pour garder la forme',
          title: '{{animalName}} a un poids santé!',
        },
      },
      loading: 'Préparation de votre résultat',
      overweight: {
        advice: {
          book_consultation_advice:
            'Demandez à un vétérinaire un plan de perte de poids sûr, adapté à votre {{animalType}}.',
          control_feed_advice:
            'Mesurez chaque repas et réduisez les gâteries, mais ne mettez jamais votre animal à une diète sévère.',
          encourage_activity_advice:
            'Aidez votre {{animalType}} à bouger un peu plus chaque jour avec des jeux et de l’exercice.',
          title: 'À garder en tête',
          track_weight_advice:
            'Pesez votre {{animalType}} toutes les deux semaines pour voir si le poids baisse lentement et régulièrement.',
        },
        result: {
          description: 'D’après vos réponses, {{animalName}} semble être en surpoids.',
          explanation:
            'La plupart des animaux prennent du poids parce qu’ils mangent plus qu’ils ne dépensent\u00a0: grosses portions, beaucoup de gâteries ou peu d’exercice. La stérilisation, l’âge et certaines maladies peuvent aussi jouer un rôle. Les kilos en trop fatiguent les articulations et le cœur; mieux vaut donc agir tôt.',
          subtitle: 'Causes',
          title: 'Surpoids',
        },
      },
      recommendations: {
        book_consultation_recommendation: 'Réserver un appel vidéo avec un praticien',
        explore_food_recommendation: 'Découvrir notre gamme d’aliments spécialisés',
        read_guide_recommendation: 'Lire notre guide sur le poids santé pour votre {{animalType}}',
        record_weight_recommendation: 'Noter le poids actuel de votre {{animalType}}',
        title: 'Ce que vous pouvez faire maintenant',
      },
      underweight: {
        advice: {
          book_consultation_advice:
            'Parlez à un vétérinaire pour trouver la cause, et faites-le aujourd’hui si votre animal ne mange plus ou ne semble pas bien.',
          small_frequent_meals_advice:
            'Offrez plusieurs petits repas de nourriture complète pour animaux, répartis dans la journée.',
          title: 'À garder en tête',
          track_weight_advice: 'Pesez votre animal une fois par semaine pour voir si le poids augmente.',
        },
        result: {
          description: 'D’après vos réponses, {{animalName}} semble avoir un poids insuffisant.',
          explanation:
            'Une nourriture insuffisante ou mal adaptée, le stress, les vers, des dents douloureuses ou une maladie peuvent rendre un animal trop maigre. Si le vôtre perd du poids et que vous ne savez pas pourquoi, faites-le examiner par un vétérinaire.',
          subtitle: 'Causes',
          title: 'Poids insuffisant',
        },
      },
    },
    go_home: 'Aller à l’accueil',
    home_card: {
      assessment_type: 'Évaluation du poids',
      cta: 'Vérifier',
      description: 'Découvrez si {{petName}} a un poids santé, sans même utiliser une balance',
      title: '{{petName}} est en forme?',
      update_result_description:
        'C’est le moment de mettre à jour votre résultat. Prenez quelques minutes pour refaire cette évaluation pour {{petName}}.',
    },
    next: 'Suivant',
    start: 'Commencer',
    step_counter: 'sur',
    welcome: {
      animal_reminder: 'Assurez-vous d’avoir {{animalName}} avec vous.',
      description: 'En seulement 4 étapes, nous vous aidons à savoir si {{animalName}} a un poids santé.',
      title: 'Évaluation du poids',
    },
  },
  charts: {
    average: 'moy.',
    ranges: {
      all_time: 'Depuis le début',
      month: 'Mois',
      quarter: 'Trimestre',
      year: 'Année',
    },
  },
  dental_assessment: {
    check_again: 'Refaire l’évaluation',
    go_home: 'Aller à l’accueil',
    next: 'Suivant',
  },
  dental_assessment_cat: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1:
            'Brossez les dents de votre chat chaque jour avec une brosse souple, et arrêtez si cela semble faire mal.',
          advice_2:
            'Utilisez un dentifrice pour chats, jamais un dentifrice pour humains, qui peut rendre un chat malade.',
          advice_3:
            'Regardez les dents et les gencives une fois par semaine pour repérer les rougeurs, le tartre ou les saignements.',
          advice_4: 'Faites examiner la bouche de votre chat par un vétérinaire, sans attendre s’il a du mal à manger.',
          title: 'À garder en tête',
        },
        result: {
          description: 'D’après vos réponses, {{animalName}} montre les premiers signes de problèmes dentaires.',
          explanation:
            'La plaque qui reste sur les dents durcit en tartre et irrite les gencives. De bons soins à la maison peuvent ralentir ce processus, mais le tartre doit être enlevé dans une clinique, où un vétérinaire verra aussi si {{animalName}} a besoin d’un traitement.',
          title: 'Quelques problèmes',
        },
      },
      headers: {
        advice: 'Conseils',
        recommendations: 'Recommandations',
        result: 'Résultat',
        result_with_last_performed_at: 'Résultat du {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Brossez les dents de votre chat chaque jour, ou aussi souvent que possible.',
          advice_2: 'Utilisez une brosse souple et un dentifrice pour chats, jamais un dentifrice pour humains.',
          advice_3: 'Regardez dans la bouche de votre chat une fois par mois pour repérer tôt les changements.',
          advice_4: 'Faites examiner les dents de votre chat par un vétérinaire au moins une fois par année.',
          title: 'Pour continuer ainsi',
        },
        result: {
          description: 'D’après vos réponses, {{animalName}} a des dents et des gencives saines.',
          explanation:
            'Bravo! Avec des dents saines, {{animalName}} peut bien manger et vivre sans douleur. Certains problèmes dentaires ne se voient pas de l’extérieur; les examens réguliers chez un vétérinaire restent donc importants.',
          title: 'Des dents saines!',
        },
      },
      loading: 'Préparation de votre résultat',
      needs_attention: {
        advice: {
          advice_1: 'Faites examiner la bouche de votre chat par un vétérinaire dès que possible.',
          advice_2:
            'Offrez de la nourriture molle si mâcher fait mal, et ne donnez jamais de médicaments contre la douleur pour humains.',
          advice_3:
            'Attendez qu’un vétérinaire ait examiné les dents avant de les brosser, car le brossage peut faire mal aux gencives sensibles.',
          advice_4:
            'Appelez un vétérinaire immédiatement si votre chat ne mange plus, a la face enflée ou saigne de la bouche sans arrêt.',
          title: 'Pour améliorer la situation',
        },
        result: {
          description:
            'D’après vos réponses, {{animalName}} a des signes d’un problème dentaire qu’un vétérinaire devrait examiner.',
          explanation:
            'Des gencives sensibles ou qui saignent, une mauvaise haleine, des dents cassées ou de la difficulté à manger sont souvent signes d’une maladie des gencives ou d’une dent abîmée. Les chats ont tendance à cacher leur douleur\u00a0: {{animalName}} peut donc avoir mal sans le montrer. Ces problèmes ne guérissent pas tout seuls.',
          title: 'À faire examiner',
        },
      },
      recommendations: {
        book_consultation: 'Réserver un appel vidéo avec un praticien',
        explore_shop: 'Découvrir les produits dentaires de notre boutique',
        policy_disclaimer:
          'Veuillez noter que les problèmes dentaires ne sont pas couverts par toutes les polices d’assurance.',
        read_guide: 'Lire notre guide sur les soins dentaires du chat',
        title: 'Ce que vous pouvez faire maintenant',
      },
    },
    home_card: {
      assessment_type: 'Examen dentaire',
      cta: 'Vérifier',
      description:
        'Un coup d’œil rapide dans la bouche pour repérer tôt les signes de maladie ou de blessure chez {{petName}}',
      title: '{{petName}} a des dents et des gencives saines?',
      update_result_description:
        'C’est le moment de mettre à jour votre résultat. Prenez quelques minutes pour refaire cette évaluation pour {{petName}}.',
    },
    welcome: {
      description: 'En seulement 5 étapes, nous vous aidons à évaluer la santé buccodentaire chez {{animalName}}',
      title: 'Examen dentaire',
    },
  },
  dental_assessment_dog: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1:
            'Brossez les dents de votre chien chaque jour avec une brosse souple, et arrêtez si cela semble faire mal.',
          advice_2:
            'Utilisez un dentifrice pour chiens, jamais un dentifrice pour humains, qui peut être toxique pour un chien.',
          advice_3:
            'Regardez les dents et les gencives une fois par semaine pour repérer les rougeurs, le tartre ou les saignements.',
          advice_4:
            'Faites examiner la bouche de votre chien par un vétérinaire, sans attendre s’il a du mal à manger.',
          title: 'À garder en tête',
        },
        result: {
          description: 'D’après vos réponses, {{animalName}} montre les premiers signes de problèmes dentaires.',
          explanation:
            'La plaque qui reste sur les dents durcit en tartre et irrite les gencives. De bons soins à la maison peuvent ralentir ce processus, mais le tartre doit être enlevé dans une clinique, où un vétérinaire verra aussi si {{animalName}} a besoin d’un traitement.',
          title: 'Quelques problèmes',
        },
      },
      headers: {
        advice: 'Conseils',
        recommendations: 'Recommandations',
        result: 'Résultat',
        result_with_last_performed_at: 'Résultat du {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Brossez les dents de votre chien chaque jour avec un dentifrice pour chiens.',
          advice_2:
            'Choisissez des objets à mâcher qui cèdent un peu sous la pression\u00a0: les os et les bois de cerf peuvent casser les dents.',
          advice_3: 'Regardez dans la bouche de votre chien une fois par mois pour repérer tôt les changements.',
          advice_4: 'Faites examiner les dents de votre chien par un vétérinaire au moins une fois par année.',
          title: 'Pour continuer ainsi',
        },
        result: {
          description: 'D’après vos réponses, {{animalName}} a des dents et des gencives saines.',
          explanation:
            'Bravo! Avec des dents saines, {{animalName}} peut bien manger et vivre sans douleur. Certains problèmes dentaires ne se voient pas de l’extérieur; les examens réguliers chez un vétérinaire restent donc importants.',
          title: 'Des dents saines!',
        },
      },
      loading: 'Préparation de votre résultat',
      needs_attention: {
        advice: {
          advice_1: 'Faites examiner la bouche de votre chien par un vétérinaire dès que possible.',
          advice_2:
            'Offrez de la nourriture molle si mâcher fait mal, et ne donnez jamais de médicaments contre la douleur pour humains.',
          advice_3:
            'Attendez qu’un vétérinaire ait examiné les dents avant de les brosser, car le brossage peut faire mal aux gencives sensibles.',
          advice_4:
            'Appelez un vétérinaire immédiatement si votre chien ne mange plus, a la face enflée ou saigne de la bouche sans arrêt.',
          title: 'Pour améliorer la situation',
        },
        result: {
          description:
            'D’après vos réponses, {{animalName}} a des signes d’un problème dentaire qu’un vétérinaire devrait examiner.',
          explanation:
            'Des gencives sensibles ou qui saignent, une mauvaise haleine, des dents cassées ou de la difficulté à manger sont souvent signes d’une maladie des gencives ou d’une dent abîmée. Bien des chiens continuent à manger malgré la douleur\u00a0: {{animalName}} peut donc avoir mal sans le montrer. Ces problèmes ne guérissent pas tout seuls.',
          title: 'À faire examiner',
        },
      },
      recommendations: {
        book_consultation: 'Réserver un appel vidéo avec un praticien',
        explore_shop: 'Découvrir les produits dentaires de notre boutique',
        policy_disclaimer:
          'Veuillez noter que les problèmes dentaires ne sont pas couverts par toutes les polices d’assurance.',
        read_guide: 'Lire notre guide sur les soins dentaires du chien',
        title: 'Ce que vous pouvez faire maintenant',
      },
    },
    home_card: {
      assessment_type: 'Examen dentaire',
      cta: 'Vérifier',
      description:
        'Un coup d’œil rapide dans la bouche pour repérer tôt les signes de maladie ou de blessure chez {{petName}}',
      title: '{{petName}} a des dents et des gencives saines?',
      update_result_description:
        'C’est le moment de mettre à jour votre résultat. Prenez quelques minutes pour refaire cette évaluation pour {{petName}}.',
    },
    welcome: {
      description: 'En seulement 5 étapes, nous vous aidons à évaluer la santé buccodentaire chez {{animalName}}',
      title: 'Examen dentaire',
    },
  },
  weight_tracker: {
    all_health_checks: 'Voir toutes les évaluations',
    home_card: {
      assessment_type: 'Suivi du poids',
      cta: 'Commencer le suivi',
      description: 'Notez le poids de votre animal pour voir s’il évolue dans la bonne direction',
      title: 'Savez-vous combien pèse {{petName}}?',
      update_result_description:
        'C’est le moment de mettre à jour votre résultat. Prenez quelques minutes pour refaire cette évaluation pour {{petName}}.',
    },
    log_weight: 'Noter le poids',
    page_title: '{{animalName}}\u00a0: poids',
    reminder: {
      cta: 'Modifier',
      cta_description: 'Vous recevrez un rappel pour noter le poids de votre animal {{reminderOption}}',
      first_option: 'Dans 2 semaines',
      fourth_option: 'Dans 1 an',
      second_option: 'Dans 1 mois',
      third_option: 'Dans 6 mois',
      title: 'Envoyer un rappel',
    },
    success_dialog: {
      title: 'Poids enregistré',
    },
    tips: {
      cta: 'Comment peser mon animal?',
      step_1: 'Montez sur la balance et notez votre propre poids.',
      step_2: 'Pesez-vous de nouveau en tenant votre animal dans vos bras.',
      step_3: '{{animalName}}\u00a0: son poids est la différence entre les deux pesées.',
      subtitle: 'Si vous pouvez soulever votre animal sans danger, votre pèse-personne suffit.',
      title: 'Comment peser votre animal',
    },
    title: {
      last_update: 'Dernière mise à jour\u00a0: {{date}}',
      update_weight: '{{animalName}}\u00a0: mettre à jour le poids',
      weight_question: 'Combien pèse {{petName}}?',
    },
    update_weight: 'Mettre à jour le poids',
  },
}
