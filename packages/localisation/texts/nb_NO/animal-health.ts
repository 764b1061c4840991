/*
 * Norwegian texts for the animal health checks: body condition, teeth of cats and of dogs, and a
 * weight log with charts and reminders. A check runs from a home card through a welcome text and
 * its steps to an evaluation, which gives a result, advice where there is any, and
 * recommendations. The overview section then repeats the latest outcome in a few words. The
 * outcome keys link these places, so a new or renamed outcome touches both the section and the
 * evaluation.
 */
import type { Translations } from '../translations'

/**
 * Outcome keys match across branches: overweight is "Overvekt" in last_result and again in
 * evaluation.overweight. healthy_weight has a result but no advice. Cat and dog teeth share keys
 * but not wording, since toothpaste and chewing advice differ by species, while their common
 * buttons sit in dental_assessment. "din {{animalType}}" needs an indefinite noun that takes din,
 * such as "hund". The welcome texts name 4 and 5 steps, so they must follow the real number.
 * Reminder options run from 2 weeks to 1 year by name, not by position. The weighing tip
 * subtracts: 74 kg together minus 70 kg alone gives 4 kg.
 */
export const animal_health: Translations['features']['animal_health'] = {
  all_health_assessments_screen: {
    title: 'Helsesjekker for {{petName}}',
  },
  animal_health_assessments_screen: {
    not_available: 'Det er ingenting her akkurat nå. Kom gjerne tilbake snart',
  },
  animal_health_assessments_section: {
    body_condition: {
      last_result: {
        healthy_weight: 'Sunn vekt',
        overweight: 'Overvekt',
        underweight: 'Undervekt',
      },
    },
    check_again: 'Oppdater nå',
    check_now: 'Start nå',
    dental_assessment_cat: {
      last_result: {
        early_signs: 'Tidlige tegn',
        healthy: 'Friske tenner',
        needs_attention: 'Bør undersøkes',
      },
    },
    dental_assessment_dog: {
      last_result: {
        early_signs: 'Tidlige tegn',
        healthy: 'Friske tenner',
        needs_attention: 'Bør undersøkes',
      },
    },
    review_result: 'Se resultatet',
    section_title: 'Helsesjekker',
  },
  body_condition: {
    check_again: 'Ta sjekken på nytt',
    evaluation: {
      headers: {
        advice: 'Gode råd',
        recommendations: 'Anbefalinger',
        result: 'Resultat',
        result_with_last_performed_at: 'Resultat fra {{date}}',
      },
      healthy_weight: {
        result: {
          description: 'Ut fra svarene dine er {{animalName}} i god form.',
          explanation:
            'Godt jobbet! Fortsett å måle opp fôret og gi kjæledyret ditt mosjon hver dag, og ta sjekken på nytt av og til. Snakk med en veterinær hvis vekten endrer seg uten tydelig grunn.',
          subtitle: 'Hold på den gode formen',
          title: '{{animalName}} har en sunn vekt!',
        },
      },
      loading: 'Vi gjør klart resultatet ditt',
      overweight: {
        advice: {
          book_consultation_advice:
            'Be en veterinær om en trygg plan for vektnedgang som passer for din {{animalType}}.',
          control_feed_advice:
            'Mål opp hvert måltid og kutt ned på godbitene, men sett aldri kjæledyret ditt på en streng slankekur.',
          encourage_activity_advice:
            'Hjelp din {{animalType}} med å bevege seg litt mer hver dag gjennom lek og mosjon.',
          title: 'Verdt å tenke på',
          track_weight_advice: 'Vei din {{animalType}} annenhver uke for å se om vekten går sakte og jevnt ned.',
        },
        result: {
          description: 'Ut fra svarene dine ser {{animalName}} ut til å være overvektig.',
          explanation:
            'De fleste kjæledyr legger på seg fordi de spiser mer enn de forbrenner: store porsjoner, mange godbiter eller lite mosjon. Kastrering, alder og enkelte sykdommer kan også spille inn. Ekstra vekt er en belastning for ledd og hjerte, så det lønner seg å gjøre noe tidlig.',
          subtitle: 'Årsaker',
          title: 'Overvekt',
        },
      },
      recommendations: {
        book_consultation_recommendation: 'Bestill en videosamtale med en veterinær',
        explore_food_recommendation: 'Se utvalget vårt av spesialfôr',
        read_guide_recommendation: 'Les vektguiden vår for {{animalType}}',
        record_weight_recommendation: 'Registrer hva din {{animalType}} veier nå',
        title: 'Dette kan du gjøre nå',
      },
      underweight: {
        advice: {
          book_consultation_advice:
            'Snakk med en veterinær om årsaken, og gjør det i dag hvis kjæledyret ditt har sluttet å spise eller virker sykt.',
          small_frequent_meals_advice: 'Gi fullfôr i flere små måltider fordelt over dagen.',
          title: 'Verdt å tenke på',
          track_weight_advice: 'Vei kjæledyret ditt én gang i uken for å se om vekten går opp.',
        },
        result: {
          description: 'Ut fra svarene dine ser {{animalName}} ut til å være undervektig.',
          explanation:
            'For lite eller feil fôr, stress, innvollsorm, vonde tenner eller sykdom kan gjøre et kjæledyr for tynt. Hvis kjæledyret ditt går ned i vekt og du ikke vet hvorfor, bør en veterinær se på det.',
          subtitle: 'Årsaker',
          title: 'Undervekt',
        },
      },
    },
    go_home: 'Til startsiden',
    home_card: {
      assessment_type: 'Holdvurdering',
      cta: 'Sjekk nå',
      description: 'Finn ut om {{petName}} er for tykk eller for tynn – uten å bruke badevekten',
      title: 'Er {{petName}} i god form?',
      update_result_description:
        'Det er på tide å oppdatere resultatet. Bruk noen minutter på å ta sjekken av {{petName}} på nytt.',
    },
    next: 'Neste',
    start: 'Start',
    step_counter: 'av',
    welcome: {
      animal_reminder: 'Pass på at du har {{animalName}} hos deg.',
      description: 'På bare 4 trinn hjelper vi deg med å vurdere om {{animalName}} har en sunn vekt.',
      title: 'Holdvurdering',
    },
  },
  charts: {
    average: 'snitt',
    ranges: {
      all_time: 'Fra start',
      month: 'Måned',
      quarter: 'Kvartal',
      year: 'År',
    },
  },
  dental_assessment: {
    check_again: 'Ta sjekken på nytt',
    go_home: 'Til startsiden',
    next: 'Neste',
  },
  dental_assessment_cat: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1:
            'Puss tennene til katten hver dag med en myk tannbørste, og stopp hvis det ser ut til å gjøre vondt.',
          advice_2: 'Bruk tannkrem for katter, aldri din egen. Den kan skade katten.',
          advice_3: 'Sjekk tenner og tannkjøtt for rødhet, tannstein og blødning én gang i uken.',
          advice_4: 'La en veterinær sjekke munnen til katten, og ikke vent hvis katten har problemer med å spise.',
          title: 'Verdt å tenke på',
        },
        result: {
          description: 'Ut fra svarene dine viser {{animalName}} tidlige tegn på tannproblemer.',
          explanation:
            'Belegg som blir sittende på tennene, blir til tannstein og irriterer tannkjøttet. Godt stell hjemme kan bremse dette, men bare en veterinær kan fjerne tannstein og se om {{animalName}} trenger behandling.',
          title: 'Begynnende problemer',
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
          advice_1: 'Puss tennene til katten hver dag, eller så ofte du kan.',
          advice_2: 'Bruk en myk tannbørste og tannkrem for katter, aldri tannkrem for mennesker.',
          advice_3: 'Se i munnen på katten én gang i måneden, så du oppdager endringer tidlig.',
          advice_4: 'La en veterinær sjekke tennene til katten minst én gang i året.',
          title: 'Slik holder du tennene friske',
        },
        result: {
          description: 'Ut fra svarene dine ser {{animalName}} ut til å ha friske tenner og friskt tannkjøtt.',
          explanation:
            'Godt jobbet! Med friske tenner kan {{animalName}} spise godt og leve uten smerter. Noen tannproblemer kan ikke ses utenfra, så det er fortsatt viktig med jevnlige kontroller hos en veterinær.',
          title: 'Friske tenner!',
        },
      },
      loading: 'Vi gjør klart resultatet ditt',
      needs_attention: {
        advice: {
          advice_1: 'La en veterinær undersøke munnen til katten så snart som mulig.',
          advice_2:
            'Gi mykt fôr hvis det gjør vondt å tygge, og gi aldri katten smertestillende som er beregnet på mennesker.',
          advice_3:
            'Vent med tannpuss til en veterinær har sett på tennene. Det kan gjøre vondt når tannkjøttet er sårt.',
          advice_4:
            'Kontakt en veterinær med en gang hvis katten slutter å spise, er hoven i ansiktet eller fortsetter å blø fra munnen.',
          title: 'Slik kan det bli bedre',
        },
        result: {
          description: 'Ut fra svarene dine har {{animalName}} tegn på et tannproblem som en veterinær bør se på.',
          explanation:
            'Sårt eller blødende tannkjøtt, dårlig ånde, knekte tenner eller problemer med å spise skyldes ofte tannkjøttsykdom eller en skadet tann. Katter skjuler gjerne smerter, så {{animalName}} kan ha vondt uten å vise det. Problemene går ikke over av seg selv.',
          title: 'Bør undersøkes',
        },
      },
      recommendations: {
        book_consultation: 'Bestill en videosamtale med en veterinær',
        explore_shop: 'Se tannpleieprodukter i butikken vår',
        policy_disclaimer: 'Vær oppmerksom på at ikke alle forsikringer dekker tannproblemer.',
        read_guide: 'Les guiden vår om tannpleie for katt',
        title: 'Dette kan du gjøre nå',
      },
    },
    home_card: {
      assessment_type: 'Tannsjekk',
      cta: 'Sjekk nå',
      description: 'Ta en rask titt i munnen på {{petName}} og oppdag tidlige tegn på sykdom eller skade',
      title: 'Har {{petName}} friske tenner og friskt tannkjøtt?',
      update_result_description:
        'Det er på tide å oppdatere resultatet. Bruk noen minutter på å ta sjekken av {{petName}} på nytt.',
    },
    welcome: {
      description: 'På bare 5 trinn hjelper vi deg med å vurdere munnhelsen til {{animalName}}',
      title: 'Tannsjekk',
    },
  },
  dental_assessment_dog: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1:
            'Puss tennene til hunden hver dag med en myk tannbørste, og stopp hvis det ser ut til å gjøre vondt.',
          advice_2: 'Bruk tannkrem for hunder, aldri din egen. Den kan være giftig for hunden.',
          advice_3: 'Sjekk tenner og tannkjøtt for rødhet, tannstein og blødning én gang i uken.',
          advice_4: 'La en veterinær sjekke munnen til hunden, og ikke vent hvis hunden har problemer med å spise.',
          title: 'Verdt å tenke på',
        },
        result: {
          description: 'Ut fra svarene dine viser {{animalName}} tidlige tegn på tannproblemer.',
          explanation:
            'Belegg som blir sittende på tennene, blir til tannstein og irriterer tannkjøttet. Godt stell hjemme kan bremse dette, men bare en veterinær kan fjerne tannstein og se om {{animalName}} trenger behandling.',
          title: 'Begynnende problemer',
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
          advice_1: 'Puss tennene til hunden hver dag med tannkrem for hunder.',
          advice_2: 'Velg tyggebein som gir litt etter når du trykker på dem. Ekte bein og gevir kan knekke tennene.',
          advice_3: 'Se i munnen på hunden én gang i måneden, så du oppdager endringer tidlig.',
          advice_4: 'La en veterinær sjekke tennene til hunden minst én gang i året.',
          title: 'Slik holder du tennene friske',
        },
        result: {
          description: 'Ut fra svarene dine ser {{animalName}} ut til å ha friske tenner og friskt tannkjøtt.',
          explanation:
            'Godt jobbet! Med friske tenner kan {{animalName}} spise godt og leve uten smerter. Noen tannproblemer kan ikke ses utenfra, så det er fortsatt viktig med jevnlige kontroller hos en veterinær.',
          title: 'Friske tenner!',
        },
      },
      loading: 'Vi gjør klart resultatet ditt',
      needs_attention: {
        advice: {
          advice_1: 'La en veterinær undersøke munnen til hunden så snart som mulig.',
          advice_2:
            'Gi mykt fôr hvis det gjør vondt å tygge, og gi aldri hunden smertestillende som er beregnet på mennesker.',
          advice_3:
            'Vent med tannpuss til en veterinær har sett på tennene. Det kan gjøre vondt når tannkjøttet er sårt.',
          advice_4:
            'Kontakt en veterinær med en gang hvis hunden slutter å spise, er hoven i ansiktet eller fortsetter å blø fra munnen.',
          title: 'Slik kan det bli bedre',
        },
        result: {
          description: 'Ut fra svarene dine har {{animalName}} tegn på et tannproblem som en veterinær bør se på.',
          explanation:
            'Sårt eller blødende tannkjøtt, dårlig ånde, knekte tenner eller problemer med å spise skyldes ofte tannkjøttsykdom eller en skadet tann. Mange hunder fortsetter å spise selv om det gjør vondt, så {{animalName}} kan ha smerter uten å vise det. Problemene går ikke over av seg selv.',
          title: 'Bør undersøkes',
        },
      },
      recommendations: {
        book_consultation: 'Bestill en videosamtale med en veterinær',
        explore_shop: 'Se tannpleieprodukter i butikken vår',
        policy_disclaimer: 'Vær oppmerksom på at ikke alle forsikringer dekker tannproblemer.',
        read_guide: 'Les guiden vår om tannpleie for hund',
        title: 'Dette kan du gjøre nå',
      },
    },
    home_card: {
      assessment_type: 'Tannsjekk',
      cta: 'Sjekk nå',
      description: 'Ta en rask titt i munnen på {{petName}} og oppdag tidlige tegn på sykdom eller skade',
      title: 'Har {{petName}} friske tenner og friskt tannkjøtt?',
      update_result_description:
        'Det er på tide å oppdatere resultatet. Bruk noen minutter på å ta sjekken av {{petName}} på nytt.',
    },
    welcome: {
      description: 'På bare 5 trinn hjelper vi deg med å vurdere munnhelsen til {{animalName}}',
      title: 'Tannsjekk',
    },
  },
  weight_tracker: {
    all_health_checks: 'Se alle helsesjekker',
    home_card: {
      assessment_type: 'Vektkurve',
      cta: 'Kom i gang',
      description: 'Registrer vekten til kjæledyret ditt, så ser du om den går riktig vei',
      title: 'Vil du følge vekten til {{petName}} over tid?',
      update_result_description:
        'Det er på tide å oppdatere resultatet. Bruk noen minutter på å veie {{petName}} på nytt.',
    },
    log_weight: 'Registrer vekt',
    page_title: 'Vekten til {{animalName}}',
    reminder: {
      cta: 'Endre',
      cta_description: 'Du får en påminnelse om å veie kjæledyret ditt {{reminderOption}}',
      first_option: 'Om 2 uker',
      fourth_option: 'Om 1 år',
      second_option: 'Om 1 måned',
      third_option: 'Om 6 måneder',
      title: 'Få en påminnelse',
    },
    success_dialog: {
      title: 'Vekten er registrert',
    },
    tips: {
      cta: 'Hvordan veier jeg kjæledyret mitt?',
      step_1: 'Gå på vekten og noter hva du selv veier.',
      step_2: 'Vei deg på nytt med kjæledyret i armene.',
      step_3: 'Trekk det første tallet fra det andre. Forskjellen er vekten til kjæledyret ditt.',
      subtitle: 'Hvis du trygt kan løfte kjæledyret ditt, er badevekten alt du trenger.',
      title: 'Slik veier du kjæledyret ditt',
    },
    title: {
      last_update: 'Sist oppdatert: {{date}}',
      update_weight: 'Hva veier {{animalName}} nå?',
      weight_question: 'Hva veier {{petName}}?',
    },
    update_weight: 'Oppdater vekt',
  },
}
