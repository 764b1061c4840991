/**
 * German texts for following up on a case after an appointment: how the animal is doing, whether a
 * clinic was visited, what help is offered next and how satisfied the owner is. Each check-in
 * groups its question with its answers, and the shared options hold follow-up choices such as
 * booking again or waiting. The "3 Tagen" in ask_me_again and remind is fixed wording, so a
 * different reminder interval means editing both. Under improved_symptoms, new_description needs
 * animalName while description takes no value. general_checkin.subtitle needs three values:
 * animalName, bookingDatetime and vetName. Three titles in more_assistance share the same wording
 * but are separate keys, so changing one leaves the others as they are.
 */
export const checkin_flow = {
  clinic_checkin: {
    options: {
      not_planning_visit: 'Nein, es war nicht nötig',
      planning_visit: 'Nein, aber ich habe es noch vor',
      visited_clinic: 'Ja',
    },
    subtitle: '{{vetName}} hat dir einen Besuch in einer Praxis empfohlen. Erzähl uns, wie es lief.',
    title: 'Warst du mit {{animalName}} in einer Praxis?',
  },
  feedback_screen: {
    cancel_button: 'Abbrechen',
    feedback_received: 'Feedback gesendet',
    feedback_received_subtitle: 'Vielen Dank!',
    feedback_required: 'Bitte schreib uns ein paar Worte',
    input_title: 'Was möchtest du uns sagen?',
    send_button: 'Feedback senden',
    title: 'Feedback geben',
  },
  further_recommendations: {
    articles: {
      subtitle: 'Lies unsere neuesten Tierarzt-Tipps',
      title: 'Artikel und Tipps ',
    },
    food: {
      subtitle: 'Von unseren Tierärzten entwickelt',
      title: 'Quilmar-Hundefutter',
    },
    go_home: 'Zur Startseite',
    offers: {
      subtitle: 'Entdecke die neuesten Rabatte',
      title: 'Sonderangebote in unserem Shop',
    },
    title: 'Weitere Empfehlungen für dich',
  },
  general_checkin: {
    options: {
      improved: 'Die Symptome haben nachgelassen',
      still_present: 'Die Symptome sind noch da',
      worsened: 'Die Symptome sind schlimmer geworden',
    },
    subtitle:
      'Wir möchten wissen, wie es {{animalName}} seit dem letzten Termin geht ({{bookingDatetime}} mit {{vetName}}).',
    title: 'Wie geht es euch?',
  },
  more_assistance: {
    confirm: {
      description:
        'Unter „Fälle“ kannst du jederzeit einen Folgetermin buchen, wenn du zu diesem Fall noch einmal mit unseren Tierärzten sprechen möchtest.',
      title: 'Kein Problem!',
    },
    description:
      'Unsere Tierärzte helfen dir gern. Du kannst schon jetzt einen Folgetermin buchen oder erst einmal abwarten, wenn {{animalName}} auf dem Weg der Besserung ist.',
    improved_symptoms: {
      description: 'Unsere Tierärzte sind da, wann immer du Hilfe brauchst.',
      new_description:
        'Schön, dass es {{animalName}} besser geht. Unsere Tierärzte sind da, wann immer du Hilfe brauchst.',
      title: 'Brauchst du noch Hilfe?',
    },
    need_extra_support: {
      subtitle: 'Wenn du noch Rat zur Pflege von {{animalName}} brauchst, sind wir für dich da.',
      title: 'Können wir noch etwas für euch tun?',
    },
    need_more_help: {
      description: 'Wir sind da, wann immer du uns brauchst. Bis dahin wünschen wir euch alles Gute.',
      title: 'Brauchst du noch Hilfe?',
    },
    title: 'Brauchst du noch Hilfe?',
  },
  options: {
    all_good: 'Alles wieder gut',
    ask_me_again: 'In 3 Tagen noch einmal fragen',
    follow_up: 'Folgetermin buchen',
    issues_resolved: 'Das Problem hat sich erledigt',
    remind: 'In 3 Tagen erinnern',
    wait: 'Erst einmal abwarten',
  },
  pills: {
    covered: 'Inklusive',
  },
  reminder_confirmation: 'Wir erinnern dich',
  symptoms_improved: {
    subtitle:
      'Wenn du zu diesem Fall doch noch Hilfe brauchst, kannst du in den Details des Falls einen Folgetermin buchen.',
    title: 'Schön, dass es {{animalName}} besser geht',
    view_case: 'Fall ansehen',
  },
  ten_day_checkin: {
    csat: {
      close_button: 'Schließen',
      satisfied: 'Sehr zufrieden',
      skip: 'Überspringen',
      submitted_primary_button: 'Feedback geben',
      submitted_subtitle: 'Möchtest du uns mehr erzählen? Wir freuen uns über dein Feedback.',
      submitted_title: 'Vielen Dank!',
      subtitle: 'Dein Fall ist abgeschlossen. Wie zufrieden bist du mit der Hilfe und der Beratung?',
      title: 'Wie war es für dich?',
      unsatisfied: 'Sehr unzufrieden',
    },
    options: {
      fully_recovered: 'Wieder ganz gesund',
      gotten_worse: 'Schlimmer geworden',
      showing_symptoms: 'Hat noch Symptome',
    },
    subtitle: 'Sag uns, ob {{animalName}} wieder gesund ist, damit wir den Fall abschließen können.',
    title: 'Wie geht es {{animalName}} jetzt?',
  },
  worsened: {
    description:
      'Buche einen Folgetermin und sprich mit unserem Tierarztteam. Alles, was wir zum Fall schon wissen, wird dabei berücksichtigt.',
    title: 'Wir helfen dir',
  },
} as const
