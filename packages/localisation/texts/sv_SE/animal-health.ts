/*
 * Swedish texts for the pet health checks: body condition, teeth and weight tracking, along with
 * their overview screens and chart ranges. Each check has a home card that invites the user in.
 * The body condition and dental checks then go from a welcome text to an evaluation, where the
 * outcome picks the branch to show, such as overweight or early_signs. Short labels for the same
 * outcomes are kept apart under animal_health_assessments_section, so a renamed outcome has to be
 * changed in both places. The object is plain data, and the values in double braces are filled in
 * by whoever displays the text.
 */
import type { Translations } from '../translations'

/**
 * Cat and dog branches share a shape and many identical sentences, but each is a separate copy, so
 * a shared wording must be edited twice; the brushing and chewing advice differs on purpose of
 * species. Placeholder names vary by key: home cards use {{petName}}, results use {{animalName}}.
 * Step counts are written into the welcome texts, 4 for body condition and 5 for teeth, and must
 * follow the real flow. Reminder keys are sorted alphabetically, not by time: first to fourth mean
 * 2 weeks, 1 month, 6 months, 1 year. Weighing example: 70 kg alone, 78 kg holding the pet, gives
 * 8 kg.
 */
export const animal_health: Translations['features']['animal_health'] = {
  all_health_assessments_screen: {
    title: 'Hälsokoller för {{petName}}',
  },
  animal_health_assessments_screen: {
    not_available: 'Det finns inget här just nu. Titta gärna in snart igen',
  },
  animal_health_assessments_section: {
    body_condition: {
      last_result: {
        healthy_weight: 'Normalviktig',
        overweight: 'Överviktig',
        underweight: 'Underviktig',
      },
    },
    check_again: 'Uppdatera nu',
    check_now: 'Starta',
    dental_assessment_cat: {
      last_result: {
        early_signs: 'Tidiga tecken',
        healthy: 'Friska tänder',
        needs_attention: 'Bör undersökas',
      },
    },
    dental_assessment_dog: {
      last_result: {
        early_signs: 'Tidiga tecken',
        healthy: 'Friska tänder',
        needs_attention: 'Bör undersökas',
      },
    },
    review_result: 'Se resultatet',
    section_title: 'Hälsokoller',
  },
  body_condition: {
    check_again: 'Gör om',
    evaluation: {
      headers: {
        advice: 'Råd',
        recommendations: 'Rekommendationer',
        result: 'Resultat',
        result_with_last_performed_at: 'Resultat från {{date}}',
      },
      healthy_weight: {
        result: {
          description: 'Dina svar tyder på att {{animalName}} är i fin form.',
          explanation:
            'Bra jobbat! Fortsätt att mäta upp maten och röra på er varje dag, och gör om hälsokollen då och då. Kontakta en veterinär om vikten ändras utan tydlig orsak.',
          subtitle: 'Så håller ni vikten',
          title: '{{animalName}} väger lagom!',
        },
      },
      loading: 'Tar fram ditt resultat',
      overweight: {
        advice: {
          book_consultation_advice: 'Be en veterinär om en säker plan för viktnedgång som passar din {{animalType}}.',
          control_feed_advice: 'Mät upp varje måltid och dra ner på godiset, men sätt aldrig ditt djur på svältdiet.',
          encourage_activity_advice: 'Hjälp din {{animalType}} att röra sig lite mer varje dag med lek och motion.',
          title: 'Tänk på det här',
          track_weight_advice:
            'Väg din {{animalType}} varannan vecka för att se om vikten går ner långsamt och stadigt.',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} är överviktig.',
          explanation:
            'De flesta djur går upp i vikt för att de äter mer än de gör av med: stora portioner, mycket godis eller lite motion. Kastrering, ålder och vissa sjukdomar kan också spela in. Extra kilon är tunga för leder och hjärta, så det lönar sig att göra något tidigt.',
          subtitle: 'Orsaker',
          title: 'Överviktig',
        },
      },
      recommendations: {
        book_consultation_recommendation: 'Boka ett videosamtal med en veterinär',
        explore_food_recommendation: 'Se vårt specialfoder',
        read_guide_recommendation: 'Läs vår guide om rätt vikt för din {{animalType}}',
        record_weight_recommendation: 'Anteckna vad din {{animalType}} väger nu',
        title: 'Det här kan du göra nu',
      },
      underweight: {
        advice: {
          book_consultation_advice:
            'Prata med en veterinär om orsaken, och gör det redan i dag om ditt djur har slutat äta eller verkar må dåligt.',
          small_frequent_meals_advice: 'Ge helfoder i flera små mål utspridda över dagen.',
          title: 'Tänk på det här',
          track_weight_advice: 'Väg ditt djur en gång i veckan för att se om vikten går upp.',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} är underviktig.',
          explanation:
            'För lite eller fel sorts foder, stress, mask, ont i tänderna eller en sjukdom kan göra att ett djur blir för magert. Om ditt djur går ner i vikt och du inte vet varför bör en veterinär undersöka det.',
          subtitle: 'Orsaker',
          title: 'Underviktig',
        },
      },
    },
    go_home: 'Till startsidan',
    home_card: {
      assessment_type: 'Hullbedömning',
      cta: 'Kolla nu',
      description: 'Ta reda på om {{petName}} är i lagom hull, helt utan våg',
      title: 'Är {{petName}} i form?',
      update_result_description:
        'Det är dags att uppdatera ditt resultat. Ta några minuter och gör om hälsokollen för {{petName}}.',
    },
    next: 'Nästa',
    start: 'Starta',
    step_counter: 'av',
    welcome: {
      animal_reminder: 'Se till att du har {{animalName}} hos dig.',
      description: 'I 4 enkla steg hjälper vi dig att bedöma om {{animalName}} väger lagom.',
      title: 'Hullbedömning',
    },
  },
  charts: {
    average: 'snitt',
    ranges: {
      all_time: 'Från början',
      month: 'Månad',
      quarter: 'Kvartal',
      year: 'År',
    },
  },
  dental_assessment: {
    check_again: 'Gör om',
    go_home: 'Till startsidan',
    next: 'Nästa',
  },
  dental_assessment_cat: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1: 'Borsta kattens tänder varje dag med en mjuk tandborste, och sluta om det verkar göra ont.',
          advice_2: 'Använd tandkräm för katter, aldrig din egen. Den kan skada katten.',
          advice_3: 'Titta på tänder och tandkött en gång i veckan och leta efter rodnad, tandsten eller blod.',
          advice_4: 'Låt en veterinär titta i kattens mun, och vänta inte om katten har svårt att äta.',
          title: 'Tänk på det här',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} har tidiga tecken på tandproblem.',
          explanation:
            'Plack som sitter kvar på tänderna hårdnar till tandsten och irriterar tandköttet. God tandvård hemma kan bromsa det, men bara en veterinär kan ta bort tandsten och se om {{animalName}} behöver behandling.',
          title: 'Begynnande problem',
        },
      },
      headers: {
        advice: 'Råd',
        recommendations: 'Rekommendationer',
        result: 'Resultat',
        result_with_last_performed_at: 'Resultat från {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Borsta kattens tänder varje dag, eller så ofta du kan.',
          advice_2: 'Använd en mjuk tandborste och tandkräm för katter, aldrig tandkräm för människor.',
          advice_3: 'Titta i kattens mun en gång i månaden så upptäcker du förändringar tidigt.',
          advice_4: 'Låt en veterinär undersöka kattens tänder minst en gång om året.',
          title: 'Så håller ni tänderna friska',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} har friska tänder och friskt tandkött.',
          explanation:
            'Bra jobbat! Med friska tänder kan {{animalName}} äta bra och slippa ont. Alla tandproblem syns inte utifrån, så det är ändå viktigt med regelbundna kontroller hos en veterinär.',
          title: 'Friska tänder!',
        },
      },
      loading: 'Tar fram ditt resultat',
      needs_attention: {
        advice: {
          advice_1: 'Låt en veterinär undersöka kattens mun så snart du kan.',
          advice_2: 'Ge mjuk mat om det gör ont att tugga, och ge aldrig katten smärtstillande för människor.',
          advice_3: 'Vänta med att borsta tills en veterinär har tittat i munnen. Det kan göra ont i ömt tandkött.',
          advice_4:
            'Kontakta en veterinär direkt om katten slutar äta, är svullen i ansiktet eller inte slutar blöda ur munnen.',
          title: 'Så kan det bli bättre',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} har ett tandproblem som en veterinär bör titta på.',
          explanation:
            'Ömt eller blödande tandkött, dålig andedräkt, trasiga tänder eller svårigheter att äta beror ofta på en sjukdom i tandköttet eller en skadad tand. Katter döljer gärna smärta, så {{animalName}} kan ha ont utan att visa det. Sådana problem läker inte av sig själva.',
          title: 'Bör undersökas',
        },
      },
      recommendations: {
        book_consultation: 'Boka ett videosamtal med en veterinär',
        explore_shop: 'Se tandvårdsprodukter i vår butik',
        policy_disclaimer: 'Tänk på att tandproblem inte ingår i alla försäkringar.',
        read_guide: 'Läs vår guide om kattens tänder',
        title: 'Det här kan du göra nu',
      },
    },
    home_card: {
      assessment_type: 'Tandkoll',
      cta: 'Kolla nu',
      description: 'Ta en snabb titt i munnen på {{petName}} och upptäck sjukdomar och skador tidigt',
      title: 'Har {{petName}} friska tänder och friskt tandkött?',
      update_result_description:
        'Det är dags att uppdatera ditt resultat. Ta några minuter och gör om hälsokollen för {{petName}}.',
    },
    welcome: {
      description: 'I 5 enkla steg hjälper vi dig att bedöma munhälsan hos {{animalName}}',
      title: 'Tandkoll',
    },
  },
  dental_assessment_dog: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1: 'Borsta hundens tänder varje dag med en mjuk tandborste, och sluta om det verkar göra ont.',
          advice_2: 'Använd tandkräm för hundar, aldrig din egen. Den kan vara giftig för hunden.',
          advice_3: 'Titta på tänder och tandkött en gång i veckan och leta efter rodnad, tandsten eller blod.',
          advice_4: 'Låt en veterinär titta i hundens mun, och vänta inte om hunden har svårt att äta.',
          title: 'Tänk på det här',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} har tidiga tecken på tandproblem.',
          explanation:
            'Plack som sitter kvar på tänderna hårdnar till tandsten och irriterar tandköttet. God tandvård hemma kan bromsa det, men bara en veterinär kan ta bort tandsten och se om {{animalName}} behöver behandling.',
          title: 'Begynnande problem',
        },
      },
      headers: {
        advice: 'Råd',
        recommendations: 'Rekommendationer',
        result: 'Resultat',
        result_with_last_performed_at: 'Resultat från {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Borsta hundens tänder varje dag med tandkräm för hundar.',
          advice_2: 'Välj tuggben som ger efter lite när du trycker på dem. Riktiga ben och horn kan knäcka tänderna.',
          advice_3: 'Titta i hundens mun en gång i månaden så upptäcker du förändringar tidigt.',
          advice_4: 'Låt en veterinär undersöka hundens tänder minst en gång om året.',
          title: 'Så håller ni tänderna friska',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} har friska tänder och friskt tandkött.',
          explanation:
            'Bra jobbat! Med friska tänder kan {{animalName}} äta bra och slippa ont. Alla tandproblem syns inte utifrån, så det är ändå viktigt med regelbundna kontroller hos en veterinär.',
          title: 'Friska tänder!',
        },
      },
      loading: 'Tar fram ditt resultat',
      needs_attention: {
        advice: {
          advice_1: 'Låt en veterinär undersöka hundens mun så snart du kan.',
          advice_2: 'Ge mjuk mat om det gör ont att tugga, och ge aldrig hunden smärtstillande för människor.',
          advice_3: 'Vänta med att borsta tills en veterinär har tittat i munnen. Det kan göra ont i ömt tandkött.',
          advice_4:
            'Kontakta en veterinär direkt om hunden slutar äta, är svullen i ansiktet eller inte slutar blöda ur munnen.',
          title: 'Så kan det bli bättre',
        },
        result: {
          description: 'Dina svar tyder på att {{animalName}} har ett tandproblem som en veterinär bör titta på.',
          explanation:
            'Ömt eller blödande tandkött, dålig andedräkt, trasiga tänder eller svårigheter att äta beror ofta på en sjukdom i tandköttet eller en skadad tand. Många hundar fortsätter att äta trots smärtan, så {{animalName}} kan ha ont utan att visa det. Sådana problem läker inte av sig själva.',
          title: 'Bör undersökas',
        },
      },
      recommendations: {
        book_consultation: 'Boka ett videosamtal med en veterinär',
        explore_shop: 'Se tandvårdsprodukter i vår butik',
        policy_disclaimer: 'Tänk på att tandproblem inte ingår i alla försäkringar.',
        read_guide: 'Läs vår guide om hundens tänder',
        title: 'Det här kan du göra nu',
      },
    },
    home_card: {
      assessment_type: 'Tandkoll',
      cta: 'Kolla nu',
      description: 'Ta en snabb titt i munnen på {{petName}} och upptäck sjukdomar och skador tidigt',
      title: 'Har {{petName}} friska tänder och friskt tandkött?',
      update_result_description:
        'Det är dags att uppdatera ditt resultat. Ta några minuter och gör om hälsokollen för {{petName}}.',
    },
    welcome: {
      description: 'I 5 enkla steg hjälper vi dig att bedöma munhälsan hos {{animalName}}',
      title: 'Tandkoll',
    },
  },
  weight_tracker: {
    all_health_checks: 'Visa alla hälsokoller',
    home_card: {
      assessment_type: 'Viktkurva',
      cta: 'Kom i gång',
      description: 'Anteckna vad ditt djur väger så ser du om vikten går åt rätt håll',
      title: 'Vill du hålla koll på vad {{petName}} väger?',
      update_result_description: 'Det är dags att uppdatera ditt resultat. Ta några minuter och väg {{petName}} igen.',
    },
    log_weight: 'Spara vikten',
    page_title: 'Viktkurva för {{animalName}}',
    reminder: {
      cta: 'Ändra',
      cta_description: 'Du får en påminnelse om att väga ditt djur {{reminderOption}}',
      first_option: 'Om 2 veckor',
      fourth_option: 'Om 1 år',
      second_option: 'Om 1 månad',
      third_option: 'Om 6 månader',
      title: 'Få en påminnelse',
    },
    success_dialog: {
      title: 'Vikten är sparad',
    },
    tips: {
      cta: 'Hur väger jag mitt djur?',
      step_1: 'Ställ dig på vågen och skriv upp vad du själv väger.',
      step_2: 'Väg dig igen med djuret i famnen.',
      step_3: 'Dra bort den första vikten från den andra. Skillnaden är vad ditt djur väger.',
      subtitle: 'Om du kan lyfta ditt djur på ett säkert sätt räcker det med din vanliga badrumsvåg.',
      title: 'Så väger du ditt djur',
    },
    title: {
      last_update: 'Senast uppdaterad: {{date}}',
      update_weight: 'Vad väger {{animalName}} nu?',
      weight_question: 'Vad väger {{petName}}?',
    },
    update_weight: 'Uppdatera vikten',
  },
}
