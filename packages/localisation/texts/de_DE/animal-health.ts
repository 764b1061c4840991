/**
 * Holds the German text for pet health checks: body condition, teeth and weight tracking. A check
 * runs from a home card through a welcome text to an evaluation with a result, advice and
 * recommendations, and short last_result labels sum up the outcome in the overview section. Cat
 * and dog teeth have separate groups with the same keys, so one path can serve both once the
 * species is known; their shared buttons sit in dental_assessment. Unlike the Danish objects, this
 * one has no type annotation: "as const" makes it read-only and keeps each string as its own
 * literal type.
 */
export const animal_health = {
  all_health_assessments_screen: {
    title: 'Checks für {{petName}}',
  },
  animal_health_assessments_screen: {
    not_available: 'Im Moment gibt es hier nichts. Schau bald wieder vorbei.',
  },
  animal_health_assessments_section: {
    body_condition: {
      last_result: {
        healthy_weight: 'Gesundes Gewicht',
        overweight: 'Übergewicht',
        underweight: 'Untergewicht',
      },
    },
    check_again: 'Aktualisieren',
    check_now: 'Jetzt starten',
    dental_assessment_cat: {
      last_result: {
        early_signs: 'Erste Anzeichen',
        healthy: 'Gesund',
        needs_attention: 'Bitte abklären lassen',
      },
    },
    dental_assessment_dog: {
      last_result: {
        early_signs: 'Erste Anzeichen',
        healthy: 'Gesund',
        needs_attention: 'Bitte abklären lassen',
      },
    },
    review_result: 'Erneut prüfen',
    section_title: 'Gesundheitschecks',
  },
  body_condition: {
    check_again: 'Wiederholen',
    evaluation: {
      headers: {
        advice: 'Tipps',
        recommendations: 'Empfehlungen',
        result: 'Ergebnis',
        result_with_last_performed_at: 'Ergebnis vom {{date}}',
      },
      healthy_weight: {
        result: {
          description: 'Deinen Antworten zufolge ist {{animalName}} weder zu dünn noch zu schwer.',
          explanation:
            'Gut gemacht! Bleib bei abgemessenen Portionen und täglicher Bewegung und wiederhole den Check ab und zu. Sprich mit einem Tierarzt, wenn sich das Gewicht ohne erkennbaren Grund ändert.',
          subtitle: 'Damit es so bleibt',
          title: '{{animalName}} hat ein gesundes Gewicht!',
        },
      },
      loading: 'Dein Ergebnis wird vorbereitet',
      overweight: {
        advice: {
          book_consultation_advice:
            'Lass dir von einem Tierarzt einen sicheren Abnehmplan erstellen, der zu {{animalType}} und Alltag passt.',
          control_feed_advice:
            'Miss jede Portion ab und gib weniger Leckerlis, aber setz dein Tier nie auf eine Radikaldiät.',
          encourage_activity_advice:
            'Plane jeden Tag etwas mehr Spiel und Bewegung ein – das tut {{animalType}} und Mensch gut.',
          title: 'Darauf kannst du achten',
          track_weight_advice:
            '{{animalType}} alle zwei Wochen wiegen: Das Gewicht sollte langsam und gleichmäßig sinken.',
        },
        result: {
          description: 'Deinen Antworten zufolge scheint {{animalName}} Übergewicht zu haben.',
          explanation:
            'Die meisten Tiere nehmen zu, weil sie mehr fressen, als sie verbrauchen: große Portionen, viele Leckerlis oder wenig Bewegung. Auch eine Kastration, das Alter und manche Krankheiten können eine Rolle spielen. Zu viel Gewicht belastet Gelenke und Herz, deshalb lohnt es sich, früh gegenzusteuern.',
          subtitle: 'Ursachen',
          title: 'Übergewicht',
        },
      },
      recommendations: {
        book_consultation_recommendation: 'Videotermin beim Tierarzt buchen',
        explore_food_recommendation: 'Unser Spezialfutter entdecken',
        read_guide_recommendation: 'Ratgeber lesen: {{animalType}} und Gewicht',
        record_weight_recommendation: 'Aktuelles Gewicht deines Tieres eintragen',
        title: 'Das kannst du als Nächstes tun',
      },
      underweight: {
        advice: {
          book_consultation_advice:
            'Kläre die Ursache mit einem Tierarzt – noch heute, wenn dein Tier nicht mehr frisst oder krank wirkt.',
          small_frequent_meals_advice: 'Gib über den Tag verteilt mehrere kleine Portionen Alleinfutter.',
          title: 'Darauf kannst du achten',
          track_weight_advice: 'Wiege dein Tier einmal pro Woche, um zu sehen, ob es zunimmt.',
        },
        result: {
          description: 'Deinen Antworten zufolge scheint {{animalName}} Untergewicht zu haben.',
          explanation:
            'Zu wenig oder unpassendes Futter, Stress, Würmer, Zahnschmerzen oder eine Krankheit können dahinterstecken. Wenn dein Tier abnimmt und du nicht weißt, warum, lass es vom Tierarzt untersuchen.',
          subtitle: 'Ursachen',
          title: 'Untergewicht',
        },
      },
    },
    go_home: 'Zur Startseite',
    home_card: {
      assessment_type: 'Figur-Check',
      cta: 'Jetzt prüfen',
      description: 'Finde heraus, ob {{petName}} eine gesunde Figur hat – ganz ohne Waage',
      title: 'Ist {{petName}} in Form?',
      update_result_description:
        'Zeit für ein neues Ergebnis: Nimm dir ein paar Minuten und wiederhole den Check mit {{petName}}.',
    },
    next: 'Weiter',
    start: 'Starten',
    step_counter: 'von',
    welcome: {
      animal_reminder: '{{animalName}} sollte jetzt bei dir sein.',
      description: 'In nur 4 Schritten findest du mit uns heraus, ob {{animalName}} ein gesundes Gewicht hat.',
      title: 'Figur-Check',
    },
  },
  charts: {
    average: 'ø',
    ranges: {
      all_time: 'Gesamt',
      month: 'Monat',
      quarter: 'Quartal',
      year: 'Jahr',
    },
  },
  dental_assessment: {
    check_again: 'Wiederholen',
    go_home: 'Zur Startseite',
    next: 'Weiter',
  },
  dental_assessment_cat: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1:
            'Putz deiner Katze jeden Tag mit einer weichen Bürste die Zähne und hör auf, wenn es ihr offenbar wehtut.',
          advice_2: 'Nimm Zahnpasta für Katzen, niemals Zahnpasta für Menschen: Sie kann Katzen schaden.',
          advice_3:
            'Sieh einmal pro Woche nach, ob das Zahnfleisch gerötet ist oder blutet und ob sich Zahnstein gebildet hat.',
          advice_4:
            'Lass das Maul deiner Katze vom Tierarzt untersuchen und warte nicht, wenn ihr das Fressen schwerfällt.',
          title: 'Darauf kannst du achten',
        },
        result: {
          description: 'Deinen Antworten zufolge zeigt {{animalName}} erste Anzeichen von Zahnproblemen.',
          explanation:
            'Belag, der auf den Zähnen bleibt, wird zu Zahnstein und reizt das Zahnfleisch. Gute Pflege zu Hause kann das verlangsamen. Aber nur ein Tierarzt kann Zahnstein entfernen und beurteilen, ob {{animalName}} behandelt werden muss.',
          title: 'Einige Auffälligkeiten',
        },
      },
      headers: {
        advice: 'Tipps',
        recommendations: 'Empfehlungen',
        result: 'Ergebnis',
        result_with_last_performed_at: 'Ergebnis vom {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Putz deiner Katze jeden Tag die Zähne oder so oft, wie es geht.',
          advice_2: 'Nimm eine weiche Bürste und Zahnpasta für Katzen, niemals Zahnpasta für Menschen.',
          advice_3: 'Schau deiner Katze einmal im Monat ins Maul, um Veränderungen früh zu bemerken.',
          advice_4: 'Lass die Zähne deiner Katze mindestens einmal im Jahr vom Tierarzt kontrollieren.',
          title: 'Damit es so bleibt',
        },
        result: {
          description: 'Deinen Antworten zufolge sehen Zähne und Zahnfleisch von {{animalName}} gesund aus.',
          explanation:
            'Sehr gut! Mit gesunden Zähnen kann {{animalName}} gut fressen und hat keine Schmerzen. Manche Zahnprobleme sieht man von außen nicht, deshalb bleiben regelmäßige Kontrollen beim Tierarzt wichtig.',
          title: 'Gesund!',
        },
      },
      loading: 'Dein Ergebnis wird vorbereitet',
      needs_attention: {
        advice: {
          advice_1: 'Lass das Maul deiner Katze so bald wie möglich vom Tierarzt untersuchen.',
          advice_2: 'Gib weiches Futter, wenn das Kauen wehtut. Gib niemals Schmerzmittel für Menschen.',
          advice_3:
            'Warte mit dem Zähneputzen, bis ein Tierarzt das Maul untersucht hat. Bei wundem Zahnfleisch kann es wehtun.',
          advice_4:
            'Wende dich sofort an einen Tierarzt, wenn deine Katze nicht mehr frisst, ein geschwollenes Gesicht hat oder anhaltend aus dem Maul blutet.',
          title: 'So wird es wieder besser',
        },
        result: {
          description:
            'Deinen Antworten zufolge hat {{animalName}} Anzeichen für ein Zahnproblem, das sich ein Tierarzt ansehen sollte.',
          explanation:
            'Wundes oder blutendes Zahnfleisch, Maulgeruch, abgebrochene Zähne oder Probleme beim Fressen deuten oft auf eine Zahnfleischerkrankung oder einen kranken Zahn hin. Katzen verbergen Schmerzen gut: Vielleicht tut {{animalName}} etwas weh, ohne dass du es merkst. Von allein heilt das nicht.',
          title: 'Bitte abklären lassen',
        },
      },
      recommendations: {
        book_consultation: 'Videotermin beim Tierarzt buchen',
        explore_shop: 'Zahnpflege in unserem Shop entdecken',
        policy_disclaimer: 'Bitte beachte, dass nicht jede Versicherung Zahnprobleme abdeckt.',
        read_guide: 'Ratgeber zur Zahnpflege bei Katzen lesen',
        title: 'Das kannst du als Nächstes tun',
      },
    },
    home_card: {
      assessment_type: 'Zahn-Check',
      cta: 'Jetzt prüfen',
      description: 'Schau {{petName}} kurz ins Maul und erkenne Krankheiten oder Verletzungen früh',
      title: 'Sind Zähne und Zahnfleisch von {{petName}} gesund?',
      update_result_description:
        'Zeit für ein neues Ergebnis: Nimm dir ein paar Minuten und wiederhole den Check mit {{petName}}.',
    },
    welcome: {
      description:
        'In nur 5 Schritten findest du mit uns heraus, wie es um die Zahngesundheit von {{animalName}} steht',
      title: 'Zahn-Check',
    },
  },
  dental_assessment_dog: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1:
            'Putz deinem Hund jeden Tag mit einer weichen Bürste die Zähne und hör auf, wenn es ihm offenbar wehtut.',
          advice_2: 'Nimm Zahnpasta für Hunde, niemals Zahnpasta für Menschen: Sie kann für Hunde giftig sein.',
          advice_3:
            'Sieh einmal pro Woche nach, ob das Zahnfleisch gerötet ist oder blutet und ob sich Zahnstein gebildet hat.',
          advice_4:
            'Lass das Maul deines Hundes vom Tierarzt untersuchen und warte nicht, wenn ihm das Fressen schwerfällt.',
          title: 'Darauf kannst du achten',
        },
        result: {
          description: 'Deinen Antworten zufolge zeigt {{animalName}} erste Anzeichen von Zahnproblemen.',
          explanation:
            'Belag, der auf den Zähnen bleibt, wird zu Zahnstein und reizt das Zahnfleisch. Gute Pflege zu Hause kann das verlangsamen. Aber nur ein Tierarzt kann Zahnstein entfernen und beurteilen, ob {{animalName}} behandelt werden muss.',
          title: 'Einige Auffälligkeiten',
        },
      },
      headers: {
        advice: 'Tipps',
        recommendations: 'Empfehlungen',
        result: 'Ergebnis',
        result_with_last_performed_at: 'Ergebnis vom {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Putz deinem Hund jeden Tag mit Zahnpasta für Hunde die Zähne.',
          advice_2:
            'Gib Kauartikel, die auf Druck etwas nachgeben, denn an Knochen und Geweihen können Zähne abbrechen.',
          advice_3: 'Schau deinem Hund einmal im Monat ins Maul, um Veränderungen früh zu bemerken.',
          advice_4: 'Lass die Zähne deines Hundes mindestens einmal im Jahr vom Tierarzt kontrollieren.',
          title: 'Damit es so bleibt',
        },
        result: {
          description: 'Deinen Antworten zufolge sehen Zähne und Zahnfleisch von {{animalName}} gesund aus.',
          explanation:
            'Sehr gut! Mit gesunden Zähnen kann {{animalName}} gut fressen und hat keine Schmerzen. Manche Zahnprobleme sieht man von außen nicht, deshalb bleiben regelmäßige Kontrollen beim Tierarzt wichtig.',
          title: 'Gesund!',
        },
      },
      loading: 'Dein Ergebnis wird vorbereitet',
      needs_attention: {
        advice: {
          advice_1: 'Lass das Maul deines Hundes so bald wie möglich vom Tierarzt untersuchen.',
          advice_2: 'Gib weiches Futter, wenn das Kauen wehtut. Gib niemals Schmerzmittel für Menschen.',
          advice_3:
            'Warte mit dem Zähneputzen, bis ein Tierarzt das Maul untersucht hat. Bei wundem Zahnfleisch kann es wehtun.',
          advice_4:
            'Wende dich sofort an einen Tierarzt, wenn dein Hund nicht mehr frisst, ein geschwollenes Gesicht hat oder anhaltend aus dem Maul blutet.',
          title: 'So wird es wieder besser',
        },
        result: {
          description:
            'Deinen Antworten zufolge hat {{animalName}} Anzeichen für ein Zahnproblem, das sich ein Tierarzt ansehen sollte.',
          explanation:
            'Wundes oder blutendes Zahnfleisch, Maulgeruch, abgebrochene Zähne oder Probleme beim Fressen deuten oft auf eine Zahnfleischerkrankung oder einen kranken Zahn hin. Viele Hunde fressen trotz Schmerzen weiter: Vielleicht tut {{animalName}} etwas weh, ohne dass du es merkst. Von allein heilt das nicht.',
          title: 'Bitte abklären lassen',
        },
      },
      recommendations: {
        book_consultation: 'Videotermin beim Tierarzt buchen',
        explore_shop: 'Zahnpflege in unserem Shop entdecken',
        policy_disclaimer: 'Bitte beachte, dass nicht jede Versicherung Zahnprobleme abdeckt.',
        read_guide: 'Ratgeber zur Zahnpflege bei Hunden lesen',
        title: 'Das kannst du als Nächstes tun',
      },
    },
    home_card: {
      assessment_type: 'Zahn-Check',
      cta: 'Jetzt prüfen',
      description: 'Schau {{petName}} kurz ins Maul und erkenne Krankheiten oder Verletzungen früh',
      title: 'Sind Zähne und Zahnfleisch von {{petName}} gesund?',
      update_result_description:
        'Zeit für ein neues Ergebnis: Nimm dir ein paar Minuten und wiederhole den Check mit {{petName}}.',
    },
    welcome: {
      description:
        'In nur 5 Schritten findest du mit uns heraus, wie es um die Zahngesundheit von {{animalName}} steht',
      title: 'Zahn-Check',
    },
  },
  weight_tracker: {
    all_health_checks: 'Alle Gesundheitschecks',
    home_card: {
      assessment_type: 'Gewichtstagebuch',
      cta: 'Jetzt beginnen',
      description: 'Trag das Gewicht deines Tieres ein und sieh, ob es sich gut entwickelt',
      title: 'Weißt du, was {{petName}} wiegt?',
      update_result_description:
        'Zeit für ein neues Ergebnis: Nimm dir ein paar Minuten und wiege {{petName}} noch einmal.',
    },
    log_weight: 'Gewicht eintragen',
    page_title: 'Gewicht von {{animalName}}',
    reminder: {
      cta: 'Ändern',
      cta_description: 'Wir erinnern dich {{reminderOption}} ans Wiegen',
      first_option: 'Nach 2 Wochen',
      fourth_option: 'Nach 1 Jahr',
      second_option: 'Nach 1 Monat',
      third_option: 'Nach 6 Monaten',
      title: 'Ans Wiegen erinnern',
    },
    success_dialog: {
      title: 'Gewicht eingetragen',
    },
    tips: {
      cta: 'Wie wiege ich mein Tier?',
      step_1: 'Stell dich auf die Waage und merk dir dein eigenes Gewicht.',
      step_2: 'Wiege dich noch einmal mit deinem Tier auf dem Arm.',
      step_3: 'Zieh das erste Gewicht vom zweiten ab. Der Unterschied ist das Gewicht deines Tieres.',
      subtitle: 'Wenn du dein Tier sicher hochheben kannst, reicht deine Personenwaage.',
      title: 'So wiegst du dein Tier',
    },
    title: {
      last_update: 'Zuletzt aktualisiert: {{date}}',
      update_weight: 'Gewicht von {{animalName}} aktualisieren',
      weight_question: 'Wie viel wiegt {{petName}}?',
    },
    update_weight: 'Gewicht aktualisieren',
  },
} as const
