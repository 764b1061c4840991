/*
 * Swedish texts for following up on a pet after a visit. The general check-in asks whether
 * symptoms are better, unchanged or worse, and other blocks carry the replies: relief and an offer
 * of help when things improved, or a follow-up booking when they got worse. Separate question sets
 * cover whether a recommended clinic visit took place and whether the pet has recovered enough to
 * close the case, the latter with a satisfaction rating that can lead on to written feedback.
 * Strings are plain data with placeholders for the pet, the vet and the booking time.
 */
import type { Translations } from '../translations'

/**
 * Two options, ask_me_again and remind, both state 3 days in fixed text, so a new reminder
 * interval means changing both. Under improved_symptoms, new_description is the plain description
 * with an opening sentence about the pet added, so only that variant needs {{animalName}}. The
 * clinic answers are finer than yes or no: not_planning_visit says a visit was not needed, while
 * planning_visit says it is still to come. The confirm text sends the user to "Ärenden" by its
 * visible name and must follow if that label is renamed.
 */
export const checkin_flow: Translations['features']['checkin_flow'] = {
  clinic_checkin: {
    options: {
      not_planning_visit: 'Nej, det behövdes inte',
      planning_visit: 'Nej, men vi ska dit',
      visited_clinic: 'Ja',
    },
    subtitle: '{{vetName}} rekommenderade ett besök på en djurklinik. Berätta hur det gick',
    title: 'Har {{animalName}} varit på djurklinik?',
  },
  feedback_screen: {
    cancel_button: 'Avbryt',
    feedback_received: 'Tack för dina synpunkter',
    feedback_received_subtitle: 'Det betyder mycket för oss',
    feedback_required: 'Du behöver skriva något',
    input_title: 'Vad vill du berätta?',
    send_button: 'Skicka synpunkter',
    title: 'Lämna synpunkter',
  },
  further_recommendations: {
    articles: {
      subtitle: 'Läs de senaste tipsen från våra veterinärer',
      title: 'Artiklar och tips ',
    },
    food: {
      subtitle: 'Framtaget av våra veterinärer',
      title: 'Quilmar Foder',
    },
    go_home: 'Gå till startsidan',
    offers: {
      subtitle: 'Se de senaste rabatterna',
      title: 'Erbjudanden i vår butik',
    },
    title: 'Fler tips till dig',
  },
  general_checkin: {
    options: {
      improved: 'Symtomen har blivit bättre',
      still_present: 'Symtomen finns kvar',
      worsened: 'Symtomen har blivit värre',
    },
    subtitle:
      'Vi vill höra hur det har gått för {{animalName}} sedan det senaste besöket ({{bookingDatetime}} med {{vetName}}).',
    title: 'Hur går det?',
  },
  more_assistance: {
    confirm: {
      description: 'Du kan när som helst boka en uppföljning under Ärenden om du vill prata med våra veterinärer igen.',
      title: 'Inga problem!',
    },
    description:
      'Våra veterinärer finns här. Om du vill kan du boka en uppföljning redan nu. Du kan också vänta om du tycker att {{animalName}} är på bättringsvägen.',
    improved_symptoms: {
      description: 'Våra veterinärer är redo att hjälpa till när du behöver det.',
      new_description:
        'Vad skönt att {{animalName}} mår bättre. Våra veterinärer är redo att hjälpa till när du behöver det.',
      title: 'Behöver du mer hjälp?',
    },
    need_extra_support: {
      subtitle: 'Vi finns här om du behöver fler råd om hur du tar hand om {{animalName}}.',
      title: 'Behöver du mer stöd från oss?',
    },
    need_more_help: {
      description: 'Vi finns här när du behöver oss. Ta hand om er så länge.',
      title: 'Behöver du mer hjälp?',
    },
    title: 'Behöver du mer hjälp?',
  },
  options: {
    all_good: 'Allt är bra nu',
    ask_me_again: 'Fråga mig igen om 3 dagar',
    follow_up: 'Boka uppföljning',
    issues_resolved: 'Problemen är borta',
    remind: 'Påminn mig om 3 dagar',
    wait: 'Avvakta',
  },
  pills: {
    covered: 'Ingår',
  },
  reminder_confirmation: 'Vi skickar en påminnelse',
  symptoms_improved: {
    subtitle: 'Om du behöver mer hjälp kan du boka en uppföljning inne i ärendet.',
    title: 'Vad skönt att {{animalName}} mår bättre',
    view_case: 'Visa ärendet',
  },
  ten_day_checkin: {
    csat: {
      close_button: 'Stäng',
      satisfied: 'Mycket nöjd',
      skip: 'Hoppa över',
      submitted_primary_button: 'Lämna synpunkter',
      submitted_subtitle: 'Vill du berätta mer? Lämna gärna dina synpunkter.',
      submitted_title: 'Tack!',
      subtitle:
        'Nu när ditt ärende är avslutat vill vi gärna veta hur det gick. Hur nöjd är du med stödet och råden du fick?',
      title: 'Vad tyckte du om hjälpen?',
      unsatisfied: 'Mycket missnöjd',
    },
    options: {
      fully_recovered: 'Helt återställd',
      gotten_worse: 'Sämre än förut',
      showing_symptoms: 'Har fortfarande symtom',
    },
    subtitle: 'Är {{animalName}} frisk igen? Berätta för oss, så kan vi avsluta ärendet.',
    title: 'Hur mår {{animalName}} nu?',
  },
  worsened: {
    description:
      'Boka en uppföljning för att prata med vårt veterinärteam. Veterinären tar hänsyn till allt som står i ärendet.',
    title: 'Vi är redo att hjälpa till',
  },
}
