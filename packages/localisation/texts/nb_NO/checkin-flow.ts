/*
 * Holds the Norwegian Bokmål text for following up on a pet after a consultation. The strings ask
 * whether a recommended clinic visit took place and how the symptoms have developed, then offer a
 * follow-up booking, a later reminder or further reading. A separate group closes the case and
 * asks how satisfied the owner was. The object only stores text, so which question comes next is
 * decided by whoever reads it, and placeholders such as {{animalName}} must keep their exact
 * spelling to be filled.
 */
import type { Translations } from '../translations'

/**
 * Two of the three clinic_checkin answers begin with "Nei": planning_visit means not yet but
 * intended, while not_planning_visit says the visit was unnecessary, so the second half of each
 * carries the difference. Both reminder options state 3 days as fixed text, which no setting can
 * alter. "Trenger du mer hjelp?" is stored under three keys in more_assistance, and editing one
 * leaves the other two as they were. Under improved_symptoms, new_description needs animalName but
 * description takes no value. The csat labels are worded as extremes, "very satisfied" and "very
 * dissatisfied", stronger than their key names.
 */
export const checkin_flow: Translations['features']['checkin_flow'] = {
  clinic_checkin: {
    options: {
      not_planning_visit: 'Nei, det var ikke nødvendig',
      planning_visit: 'Nei, men det er planen',
      visited_clinic: 'Ja',
    },
    subtitle: '{{vetName}} anbefalte et besøk på en dyreklinikk. Fortell oss hvordan det gikk',
    title: 'Har {{animalName}} vært på dyreklinikk?',
  },
  feedback_screen: {
    cancel_button: 'Avbryt',
    feedback_received: 'Takk for tilbakemeldingen',
    feedback_received_subtitle: 'Det setter vi pris på',
    feedback_required: 'Du må skrive noe',
    input_title: 'Hva har du på hjertet?',
    send_button: 'Send tilbakemelding',
    title: 'Gi tilbakemelding',
  },
  further_recommendations: {
    articles: {
      subtitle: 'Les de nyeste rådene fra veterinærene våre',
      title: 'Artikler og gode råd ',
    },
    food: {
      subtitle: 'Utviklet av veterinærene våre',
      title: 'Quilmar Fôr',
    },
    go_home: 'Gå til startsiden',
    offers: {
      subtitle: 'Se de nyeste rabattene',
      title: 'Tilbud i butikken vår',
    },
    title: 'Flere anbefalinger til deg',
  },
  general_checkin: {
    options: {
      improved: 'Symptomene har blitt bedre',
      still_present: 'Symptomene er der fortsatt',
      worsened: 'Symptomene har blitt verre',
    },
    subtitle:
      'Vi vil gjerne vite hvordan det har gått med {{animalName}} siden forrige konsultasjon ({{bookingDatetime}} hos {{vetName}}).',
    title: 'Hvordan går det?',
  },
  more_assistance: {
    confirm: {
      description:
        'Du kan når som helst bestille oppfølging under Saker hvis du vil snakke med veterinærene våre om denne saken.',
      title: 'Helt i orden!',
    },
    description:
      'Veterinærene våre er klare til å hjelpe. Du kan bestille oppfølging allerede nå. Du kan også vente litt hvis du synes at {{animalName}} er på bedringens vei.',
    improved_symptoms: {
      description: 'Veterinærene våre er klare til å hjelpe når du trenger det.',
      new_description:
        'Så godt at det går bedre med {{animalName}}. Veterinærene våre er klare til å hjelpe når du trenger det.',
      title: 'Trenger du mer hjelp?',
    },
    need_extra_support: {
      subtitle: 'Vi er her hvis du trenger flere råd om hvordan du tar vare på {{animalName}}.',
      title: 'Trenger du ekstra hjelp fra oss?',
    },
    need_more_help: {
      description: 'Vi er her når du trenger oss. Inntil da ønsker vi dere alt godt.',
      title: 'Trenger du mer hjelp?',
    },
    title: 'Trenger du mer hjelp?',
  },
  options: {
    all_good: 'Alt er bra nå',
    ask_me_again: 'Spør meg igjen om 3 dager',
    follow_up: 'Bestill oppfølging',
    issues_resolved: 'Problemene er borte',
    remind: 'Minn meg på det om 3 dager',
    wait: 'Se det an',
  },
  pills: {
    covered: 'Dekket',
  },
  reminder_confirmation: 'Vi sender deg en påminnelse',
  symptoms_improved: {
    subtitle: 'Hvis du trenger mer hjelp, kan du bestille oppfølging inne på saken.',
    title: 'Så godt at det går bedre med {{animalName}}',
    view_case: 'Se saken',
  },
  ten_day_checkin: {
    csat: {
      close_button: 'Lukk',
      satisfied: 'Veldig fornøyd',
      skip: 'Hopp over',
      submitted_primary_button: 'Gi tilbakemelding',
      submitted_subtitle: 'Vil du fortelle mer? Gi oss gjerne en tilbakemelding.',
      submitted_title: 'Takk!',
      subtitle:
        'Nå som saken din er avsluttet, vil vi gjerne høre hvordan det gikk. Hvor fornøyd er du med hjelpen og veiledningen du fikk?',
      title: 'Hva syntes du om hjelpen?',
      unsatisfied: 'Veldig misfornøyd',
    },
    options: {
      fully_recovered: 'Helt frisk',
      gotten_worse: 'Det har blitt verre',
      showing_symptoms: 'Har fortsatt symptomer',
    },
    subtitle: 'Fortell oss om {{animalName}} er frisk, så vi kan avslutte saken.',
    title: 'Hvordan går det med {{animalName}} nå?',
  },
  worsened: {
    description:
      'Bestill oppfølging for å snakke med veterinærteamet vårt. Veterinæren tar hensyn til alle opplysningene i saken.',
    title: 'Vi er klare til å hjelpe',
  },
}
