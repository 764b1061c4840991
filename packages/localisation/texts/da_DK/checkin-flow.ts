/*
 * Supplies the Danish wording for the follow-up questions an owner gets after a consultation.
 * Three question sets (clinic visit, general progress and the ten-day check) each pair a title and
 * subtitle with three answers. The remaining groups word what can follow an answer: an offer of
 * more help, a follow-up booking, a reminder, a satisfaction rating, written feedback or further
 * recommendations. The object holds no branching, so which group follows which answer is decided
 * by the code that reads it.
 */
import type { Translations } from '../translations'

/**
 * The answers under options are written as replies to the title beside them, so the two have to be
 * changed together. In clinic_checkin the title asks whether the animal has been to a clinic, and
 * the replies are "Ja", "no, but it is planned" and "no, it was not necessary"; turning the
 * question round would reverse their meaning. The waiting time of 3 days is typed into both
 * ask_me_again and remind, so a different reminder interval means editing both strings. In csat,
 * satisfied and unsatisfied are worded as the two extremes, "very satisfied" and "very
 * dissatisfied". In improved_symptoms, new_description needs animalName, while description takes
 * no value.
 */
export const checkin_flow: Translations['features']['checkin_flow'] = {
  clinic_checkin: {
    options: {
      not_planning_visit: 'Nej, det var ikke nødvendigt',
      planning_visit: 'Nej, men det er planen',
      visited_clinic: 'Ja',
    },
    subtitle: '{{vetName}} anbefalede et besøg på en dyreklinik. Fortæl os, hvordan det gik',
    title: 'Har {{animalName}} været på dyreklinik?',
  },
  feedback_screen: {
    cancel_button: 'Annuller',
    feedback_received: 'Tak for din feedback',
    feedback_received_subtitle: 'Det sætter vi pris på',
    feedback_required: 'Du mangler at skrive noget',
    input_title: 'Hvad har du på hjerte?',
    send_button: 'Send feedback',
    title: 'Giv feedback',
  },
  further_recommendations: {
    articles: {
      subtitle: 'Læs de nyeste råd fra vores dyrlæger',
      title: 'Artikler og gode råd ',
    },
    food: {
      subtitle: 'Udviklet af vores dyrlæger',
      title: 'Quilmar Foder',
    },
    go_home: 'Gå til forsiden',
    offers: {
      subtitle: 'Se de nyeste rabatter',
      title: 'Tilbud i vores butik',
    },
    title: 'Flere anbefalinger til dig',
  },
  general_checkin: {
    options: {
      improved: 'Symptomerne er blevet bedre',
      still_present: 'Symptomerne er der stadig',
      worsened: 'Symptomerne er blevet værre',
    },
    subtitle:
      'Vi vil gerne høre, hvordan det er gået med {{animalName}} siden sidste konsultation ({{bookingDatetime}} hos {{vetName}}).',
    title: 'Hvordan går det?',
  },
  more_assistance: {
    confirm: {
      description: 'Du kan altid bestille en opfølgning under Sager, hvis du vil tale med vores dyrlæger om denne sag.',
      title: 'Helt i orden!',
    },
    description:
      'Vores dyrlæger er klar til at hjælpe. Du kan bestille en opfølgning med det samme. Du kan også vente lidt, hvis du synes, at {{animalName}} er i bedring.',
    improved_symptoms: {
      description: 'Vores dyrlæger er klar til at hjælpe, når du har brug for det.',
      new_description:
        'Hvor er det dejligt, at {{animalName}} har det bedre. Vores dyrlæger er klar til at hjælpe, når du har brug for det.',
      title: 'Har du brug for mere hjælp?',
    },
    need_extra_support: {
      subtitle: 'Vi er her, hvis du har brug for flere råd om, hvordan du passer {{animalName}}.',
      title: 'Har du brug for mere hjælp fra os?',
    },
    need_more_help: {
      description: 'Vi er her, når du har brug for os. Indtil da ønsker vi jer alt godt.',
      title: 'Har du brug for mere hjælp?',
    },
    title: 'Har du brug for mere hjælp?',
  },
  options: {
    all_good: 'Alt er godt nu',
    ask_me_again: 'Spørg mig igen om 3 dage',
    follow_up: 'Bestil opfølgning',
    issues_resolved: 'Problemerne er væk',
    remind: 'Mind mig om det om 3 dage',
    wait: 'Se tiden an',
  },
  pills: {
    covered: 'Dækket',
  },
  reminder_confirmation: 'Vi sender dig en påmindelse',
  symptoms_improved: {
    subtitle: 'Hvis du får brug for mere hjælp, kan du bestille en opfølgning inde på sagen.',
    title: 'Hvor er det dejligt, at {{animalName}} har det bedre',
    view_case: 'Se sagen',
  },
  ten_day_checkin: {
    csat: {
      close_button: 'Luk',
      satisfied: 'Meget tilfreds',
      skip: 'Spring over',
      submitted_primary_button: 'Giv feedback',
      submitted_subtitle: 'Vil du fortælle mere? Vi hører meget gerne, hvad du synes.',
      submitted_title: 'Tak!',
      subtitle:
        'Nu hvor din sag er afsluttet, vil vi gerne høre, hvordan det gik. Hvor tilfreds er du med den hjælp og vejledning, du fik?',
      title: 'Hvad synes du om vores hjælp?',
      unsatisfied: 'Meget utilfreds',
    },
    options: {
      fully_recovered: 'Helt rask',
      gotten_worse: 'Det er blevet værre',
      showing_symptoms: 'Har stadig symptomer',
    },
    subtitle: 'Fortæl os, om {{animalName}} er rask, så vi kan afslutte sagen.',
    title: 'Hvordan har {{animalName}} det nu?',
  },
  worsened: {
    description:
      'Bestil en opfølgning, så du kan tale med vores dyrlægeteam. Dyrlægen ser på alle oplysningerne i din sag.',
    title: 'Vi er klar til at hjælpe',
  },
}
