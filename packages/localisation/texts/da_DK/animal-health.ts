/*
 * Holds the Danish texts for the health checks of a pet: body condition, teeth of cats and dogs,
 * and the weight tracker with its charts and reminders. A screen asks for a text by its dotted
 * key, and `lookUp` puts the values it passes in place of the names in double braces. The names
 * are therefore part of the code and stay untranslated, while the words around them are free. The
 * branches for cats and dogs have the same keys but separate texts, some alike and some particular
 * to the animal, so a change to shared wording has to be made in both.
 */
import type { Translations } from '../translations'

/**
 * Keys and their order must match the British catalog, which the catalog test checks along with
 * the values. `petName` and `animalName` can't be swapped: a name that the screen doesn't pass is
 * filled with nothing, so "Hvad vejer {{animalName}} nu?" would become "Hvad vejer  nu?". The
 * description of the weight tracker's home card is listed in `ValuesElsewhere` and in the test's
 * `differences` because it has `petName` here; another added value needs the same. The word "din"
 * before `animalType` suits common-gender nouns such as "hund". The step counts, 4 and 5, are
 * plain text and don't follow the screens.
 */
export const animal_health: Translations['features']['animal_health'] = {
  all_health_assessments_screen: {
    title: 'Sundhedstjek af {{petName}}',
  },
  animal_health_assessments_screen: {
    not_available: 'Der er ikke noget lige nu. Kig forbi igen snart',
  },
  animal_health_assessments_section: {
    body_condition: {
      last_result: {
        healthy_weight: 'Sund vægt',
        overweight: 'Overvægt',
        underweight: 'Undervægt',
      },
    },
    check_again: 'Opdater nu',
    check_now: 'Start nu',
    dental_assessment_cat: {
      last_result: {
        early_signs: 'Tidlige tegn',
        healthy: 'Sunde tænder',
        needs_attention: 'Bør undersøges',
      },
    },
    dental_assessment_dog: {
      last_result: {
        early_signs: 'Tidlige tegn',
        healthy: 'Sunde tænder',
        needs_attention: 'Bør undersøges',
      },
    },
    review_result: 'Se resultatet',
    section_title: 'Sundhedstjek',
  },
  body_condition: {
    check_again: 'Tag tjekket igen',
    evaluation: {
      headers: {
        advice: 'Gode råd',
        recommendations: 'Anbefalinger',
        result: 'Resultat',
        result_with_last_performed_at: 'Resultat fra {{date}}',
      },
      healthy_weight: {
        result: {
          description: 'Ud fra dine svar er {{animalName}} i god form.',
          explanation:
            'Flot klaret! Bliv ved med at afmåle foderet og give dit kæledyr motion hver dag, og tag tjekket igen en gang imellem. Tal med en dyrlæge, hvis vægten ændrer sig uden tydelig grund.',
          subtitle: 'Hold den gode form',
          title: '{{animalName}} har en sund vægt!',
        },
      },
      loading: 'Vi gør dit resultat klar',
      overweight: {
        advice: {
          book_consultation_advice: 'Bed en dyrlæge om en sikker slankeplan, der passer til din {{animalType}}.',
          control_feed_advice:
            'Afmål hvert måltid, og skær ned på godbidderne, men sæt aldrig dit kæledyr på en hård slankekur.',
          encourage_activity_advice: 'Hjælp din {{animalType}} med at bevæge sig lidt mere hver dag med leg og motion.',
          title: 'Værd at tænke over',
          track_weight_advice: 'Vej din {{animalType}} hver anden uge for at se, om vægten falder langsomt og stabilt.',
        },
        result: {
          description: 'Ud fra dine svar ser {{animalName}} ud til at være overvægtig.',
          explanation:
            'De fleste kæledyr tager på, fordi de spiser mere, end de forbrænder: store portioner, mange godbidder eller for lidt motion. Kastration, alder og visse sygdomme kan også spille ind. De ekstra kilo er hårde ved led og hjerte, så det er godt at gøre noget i tide.',
          subtitle: 'Årsager',
          title: 'Overvægt',
        },
      },
      recommendations: {
        book_consultation_recommendation: 'Bestil et videoopkald med en dyrlæge',
        explore_food_recommendation: 'Se vores udvalg af specialfoder',
        read_guide_recommendation: 'Læs vores vægtguide til din {{animalType}}',
        record_weight_recommendation: 'Registrer, hvad din {{animalType}} vejer nu',
        title: 'Det kan du gøre nu',
      },
      underweight: {
        advice: {
          book_consultation_advice:
            'Tal med en dyrlæge om årsagen, og gør det i dag, hvis dit kæledyr er holdt op med at spise eller virker sløjt.',
          small_frequent_meals_advice: 'Giv fuldfoder i flere små måltider fordelt over dagen.',
          title: 'Værd at tænke over',
          track_weight_advice: 'Vej dit kæledyr en gang om ugen for at se, om vægten stiger.',
        },
        result: {
          description: 'Ud fra dine svar ser {{animalName}} ud til at være undervægtig.',
          explanation:
            'For lidt eller forkert foder, stress, orm, ømme tænder eller sygdom kan gøre et kæledyr for tyndt. Hvis dit kæledyr taber sig, og du ikke ved hvorfor, bør en dyrlæge se på det.',
          subtitle: 'Årsager',
          title: 'Undervægt',
        },
      },
    },
    go_home: 'Gå til forsiden',
    home_card: {
      assessment_type: 'Huldvurdering',
      cta: 'Tjek nu',
      description: 'Find ud af, om {{petName}} er for tyk eller for tynd – uden at bruge en vægt',
      title: 'Er {{petName}} i god form?',
      update_result_description:
        'Det er tid til at opdatere resultatet. Brug et par minutter på at tage tjekket af {{petName}} igen.',
    },
    next: 'Næste',
    start: 'Start',
    step_counter: 'af',
    welcome: {
      animal_reminder: 'Sørg for at have {{animalName}} hos dig.',
      description: 'På bare 4 trin hjælper vi dig med at vurdere, om {{animalName}} har en sund vægt.',
      title: 'Huldvurdering',
    },
  },
  charts: {
    average: 'gns.',
    ranges: {
      all_time: 'Fra start',
      month: 'Måned',
      quarter: 'Kvartal',
      year: 'År',
    },
  },
  dental_assessment: {
    check_again: 'Tag tjekket igen',
    go_home: 'Gå til forsiden',
    next: 'Næste',
  },
  dental_assessment_cat: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1: 'Børst din kats tænder hver dag med en blød tandbørste, og stop, hvis det ser ud til at gøre ondt.',
          advice_2: 'Brug tandpasta til katte, aldrig din egen. Den kan skade katten.',
          advice_3: 'Tjek tænder og tandkød for rødme, tandsten og blødning en gang om ugen.',
          advice_4: 'Få en dyrlæge til at kigge din kat i munden, og vent ikke, hvis den har svært ved at spise.',
          title: 'Værd at tænke over',
        },
        result: {
          description: 'Ud fra dine svar viser {{animalName}} tidlige tegn på tandproblemer.',
          explanation:
            'Belægninger, der bliver siddende på tænderne, bliver til tandsten og irriterer tandkødet. God pleje derhjemme kan bremse det, men kun en dyrlæge kan fjerne tandsten og se, om {{animalName}} skal behandles.',
          title: 'Begyndende problemer',
        },
      },
      headers: {
        advice: 'Gode råd',
        recommendations: 'Anbefalinger',
        result: 'Resultat',
        result_with_last_performed_at: 'Resultat fra {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Børst din kats tænder hver dag, eller så ofte du kan.',
          advice_2: 'Brug en blød tandbørste og tandpasta til katte, aldrig tandpasta til mennesker.',
          advice_3: 'Kig din kat i munden en gang om måneden, så du opdager ændringer tidligt.',
          advice_4: 'Få en dyrlæge til at se på din kats tænder mindst en gang om året.',
          title: 'Sådan holder du tænderne sunde',
        },
        result: {
          description: 'Ud fra dine svar ser {{animalName}} ud til at have sunde tænder og sundt tandkød.',
          explanation:
            'Godt gået! Med sunde tænder kan {{animalName}} spise godt og leve uden smerter. Nogle tandproblemer kan ikke ses udefra, så det er stadig vigtigt med regelmæssige tjek hos en dyrlæge.',
          title: 'Sunde tænder!',
        },
      },
      loading: 'Vi gør dit resultat klar',
      needs_attention: {
        advice: {
          advice_1: 'Få en dyrlæge til at undersøge din kats mund så hurtigt som muligt.',
          advice_2:
            'Giv blødt foder, hvis det gør ondt at tygge, og giv aldrig din kat smertestillende medicin beregnet til mennesker.',
          advice_3:
            'Vent med at børste tænder, til en dyrlæge har set på dem. Det kan gøre ondt, når tandkødet er ømt.',
          advice_4:
            'Kontakt straks en dyrlæge, hvis din kat holder op med at spise, er hævet i ansigtet eller bliver ved med at bløde fra munden.',
          title: 'Sådan kan det blive bedre',
        },
        result: {
          description: 'Ud fra dine svar har {{animalName}} tegn på et tandproblem, som en dyrlæge bør se på.',
          explanation:
            'Ømt eller blødende tandkød, dårlig ånde, knækkede tænder eller besvær med at spise skyldes ofte tandkødssygdom eller en beskadiget tand. Katte skjuler gerne smerter, så {{animalName}} kan have ondt uden at vise det. Problemerne går ikke over af sig selv.',
          title: 'Bør undersøges',
        },
      },
      recommendations: {
        book_consultation: 'Bestil et videoopkald med en dyrlæge',
        explore_shop: 'Se tandplejeprodukter i vores butik',
        policy_disclaimer: 'Vær opmærksom på, at ikke alle forsikringer dækker tandproblemer.',
        read_guide: 'Læs vores guide til tandpleje for katte',
        title: 'Det kan du gøre nu',
      },
    },
    home_card: {
      assessment_type: 'Tandtjek',
      cta: 'Tjek nu',
      description: 'Kig {{petName}} i munden, og opdag tidlige tegn på sygdom eller skader',
      title: 'Har {{petName}} sunde tænder og sundt tandkød?',
      update_result_description:
        'Det er tid til at opdatere resultatet. Brug et par minutter på at tage tjekket af {{petName}} igen.',
    },
    welcome: {
      description: 'På bare 5 trin hjælper vi dig med at vurdere, om {{animalName}} har sunde tænder og sundt tandkød',
      title: 'Tandtjek',
    },
  },
  dental_assessment_dog: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1:
            'Børst din hunds tænder hver dag med en blød tandbørste, og stop, hvis det ser ud til at gøre ondt.',
          advice_2: 'Brug tandpasta til hunde, aldrig din egen. Den kan være giftig for hunden.',
          advice_3: 'Tjek tænder og tandkød for rødme, tandsten og blødning en gang om ugen.',
          advice_4: 'Få en dyrlæge til at kigge din hund i munden, og vent ikke, hvis den har svært ved at spise.',
          title: 'Værd at tænke over',
        },
        result: {
          description: 'Ud fra dine svar viser {{animalName}} tidlige tegn på tandproblemer.',
          explanation:
            'Belægninger, der bliver siddende på tænderne, bliver til tandsten og irriterer tandkødet. God pleje derhjemme kan bremse det, men kun en dyrlæge kan fjerne tandsten og se, om {{animalName}} skal behandles.',
          title: 'Begyndende problemer',
        },
      },
      headers: {
        advice: 'Gode råd',
        recommendations: 'Anbefalinger',
        result: 'Resultat',
        result_with_last_performed_at: 'Resultat fra {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Børst din hunds tænder hver dag med tandpasta til hunde.',
          advice_2:
            'Vælg tyggeben, der giver lidt efter, når du trykker på dem. Knogler og gevirer kan knække tænderne.',
          advice_3: 'Kig din hund i munden en gang om måneden, så du opdager ændringer tidligt.',
          advice_4: 'Få en dyrlæge til at se på din hunds tænder mindst en gang om året.',
          title: 'Sådan holder du tænderne sunde',
        },
        result: {
          description: 'Ud fra dine svar ser {{animalName}} ud til at have sunde tænder og sundt tandkød.',
          explanation:
            'Godt gået! Med sunde tænder kan {{animalName}} spise godt og leve uden smerter. Nogle tandproblemer kan ikke ses udefra, så det er stadig vigtigt med regelmæssige tjek hos en dyrlæge.',
          title: 'Sunde tænder!',
        },
      },
      loading: 'Vi gør dit resultat klar',
      needs_attention: {
        advice: {
          advice_1: 'Få en dyrlæge til at undersøge din hunds mund så hurtigt som muligt.',
          advice_2:
            'Giv blødt foder, hvis det gør ondt at tygge, og giv aldrig din hund smertestillende medicin beregnet til mennesker.',
          advice_3:
            'Vent med at børste tænder, til en dyrlæge har set på dem. Det kan gøre ondt, når tandkødet er ømt.',
          advice_4:
            'Kontakt straks en dyrlæge, hvis din hund holder op med at spise, er hævet i ansigtet eller bliver ved med at bløde fra munden.',
          title: 'Sådan kan det blive bedre',
        },
        result: {
          description: 'Ud fra dine svar har {{animalName}} tegn på et tandproblem, som en dyrlæge bør se på.',
          explanation:
            'Ømt eller blødende tandkød, dårlig ånde, knækkede tænder eller besvær med at spise skyldes ofte tandkødssygdom eller en beskadiget tand. Mange hunde bliver ved med at spise trods smerterne, så {{animalName}} kan have ondt uden at vise det. Problemerne går ikke over af sig selv.',
          title: 'Bør undersøges',
        },
      },
      recommendations: {
        book_consultation: 'Bestil et videoopkald med en dyrlæge',
        explore_shop: 'Se tandplejeprodukter i vores butik',
        policy_disclaimer: 'Vær opmærksom på, at ikke alle forsikringer dækker tandproblemer.',
        read_guide: 'Læs vores guide til tandpleje for hunde',
        title: 'Det kan du gøre nu',
      },
    },
    home_card: {
      assessment_type: 'Tandtjek',
      cta: 'Tjek nu',
      description: 'Kig {{petName}} i munden, og opdag tidlige tegn på sygdom eller skader',
      title: 'Har {{petName}} sunde tænder og sundt tandkød?',
      update_result_description:
        'Det er tid til at opdatere resultatet. Brug et par minutter på at tage tjekket af {{petName}} igen.',
    },
    welcome: {
      description: 'På bare 5 trin hjælper vi dig med at vurdere, om {{animalName}} har sunde tænder og sundt tandkød',
      title: 'Tandtjek',
    },
  },
  weight_tracker: {
    all_health_checks: 'Se alle sundhedstjek',
    home_card: {
      assessment_type: 'Vægtkurve',
      cta: 'Kom i gang',
      description: 'Registrer, hvad {{petName}} vejer, så du kan se, om vægten går den rigtige vej',
      title: 'Vil du holde øje med, hvad {{petName}} vejer?',
      update_result_description:
        'Det er tid til at opdatere resultatet. Brug et par minutter på at veje {{petName}} igen.',
    },
    log_weight: 'Registrer vægt',
    page_title: 'Vægtkurve for {{animalName}}',
    reminder: {
      cta: 'Ændr',
      cta_description: 'Du får en påmindelse om at veje dit kæledyr {{reminderOption}}',
      first_option: 'Om 2 uger',
      fourth_option: 'Om 1 år',
      second_option: 'Om 1 måned',
      third_option: 'Om 6 måneder',
      title: 'Få en påmindelse',
    },
    success_dialog: {
      title: 'Vægten er registreret',
    },
    tips: {
      cta: 'Hvordan vejer jeg mit kæledyr?',
      step_1: 'Stil dig på vægten, og skriv din egen vægt ned.',
      step_2: 'Vej dig igen med dit kæledyr i armene.',
      step_3: 'Træk det første tal fra det andet. Forskellen er dit kæledyrs vægt.',
      subtitle: 'Hvis du trygt kan løfte dit kæledyr, er en badevægt alt, hvad du behøver.',
      title: 'Sådan vejer du dit kæledyr',
    },
    title: {
      last_update: 'Sidst opdateret: {{date}}',
      update_weight: 'Hvad vejer {{animalName}} nu?',
      weight_question: 'Hvad vejer {{petName}}?',
    },
    update_weight: 'Opdater vægt',
  },
}
