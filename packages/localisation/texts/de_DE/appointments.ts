/**
 * German texts for the appointment list, the waiting queue and the dialogs for cancelling or
 * leaving the queue. Names in double braces are slots for values: with petName "Bella",
 * expecting_vet_assign ends "Bella sollte dann bei dir sein.", so translate around them but keep
 * their spelling. The bold tags in cancel_information and the line break in cant_load also belong
 * to the text. In both confirm dialogs, cancel_button is the way to back out: it keeps the
 * appointment or the place in the queue. The 30-minute limit is plain wording, so a changed limit
 * has to be edited here. The const assertion makes each entry readonly with its literal type.
 */
export const appointments = {
  area_of_concern: 'Anliegen',
  cancel_appointment: 'Termin absagen',
  cancel_information: 'Du möchtest absagen? Bitte spätestens <bold>30 Minuten</bold> vor dem Termin.',
  cant_load: 'Das lässt sich gerade nicht laden.\nVersuche es etwas später noch einmal.',
  dialogs: {
    cancel: {
      confirm: {
        cancel_button: 'Termin behalten',
        message: 'Wenn du den Termin absagst, werden alle Angaben zur Buchung und der Fall deines Tieres gelöscht.',
        title: 'Termin absagen?',
      },
      success: {
        message: 'Alles Gute',
        title: 'Termin abgesagt',
      },
    },
    leave_queue: {
      confirm: {
        cancel_button: 'Weiter warten',
        confirm_button: 'Warteschlange verlassen',
        message:
          'Wenn du die Warteschlange verlässt, werden alle Angaben zur Buchung und der Fall deines Tieres gelöscht.',
        title: 'Warteschlange verlassen?',
      },
      success: {
        message: 'Alles Gute',
        title: 'Du hast die Warteschlange verlassen',
      },
    },
  },
  earlier: 'Früher',
  empty_state_message: 'Wenn du einen Termin buchst, findest du ihn hier.',
  empty_state_title: 'Noch keine Termine',
  error_oops: 'Hoppla',
  estimated_waiting_time: 'Geschätzte Wartezeit',
  expecting_vet_assign: 'Unser Tierarztteam ruft dich bald an. {{petName}} sollte dann bei dir sein.',
  expecting_vet_assign_soon:
    'Unser Tierarztteam sieht sich deinen Fall gerade an. Wir rufen gleich an, also bleib bei {{petName}}.',
  go_back: 'Zurück',
  images: 'Fotos',
  in_queue_title: 'In der Warteschlange',
  journal: 'Behandlungsbericht',
  journal_title: '{{date}} mit {{veterinary}}',
  leave_queue: 'Warteschlange verlassen',
  not_available_yet: 'Noch nicht verfügbar',
  of: 'von',
  prescription: 'Rezept',
  queue_position: 'Platz in der Warteschlange',
  rate_appointment: 'Termin bewerten',
  screen_title: {
    list: 'Termine',
    queued_appointment_details: 'Warten mit {{name}}',
  },
  tab_name: 'Termine',
  upcoming: 'Anstehend',
  your_description: 'Deine Beschreibung',
} as const
