/*
 * Swedish texts for the list of appointments, the queue and the details of a visit. Cancelling a
 * booked time and leaving the queue are worded as separate dialogs, each with a confirm stage that
 * warns about deleted data and a success stage shown afterwards.
 */
import type { Translations } from '../translations'

/**
 * In the confirm dialogs, cancel_button is the way back out: it reads "keep the time" or "stay in
 * the queue", so it must not be wired to the cancellation itself. The <bold> tags in
 * cancel_information are markup inside the string and have to stay paired around the 30 minute
 * limit, which is fixed text here and must be edited if the limit changes. The \n in cant_load
 * puts the request to try again on a line of its own.
 */
export const appointments: Translations['features']['appointments'] = {
  area_of_concern: 'Det gäller',
  cancel_appointment: 'Avboka tiden',
  cancel_information: 'Behöver du avboka? Gör det senast <bold>30 minuter</bold> före den bokade tiden.',
  cant_load: 'Innehållet kan inte visas just nu.\nFörsök igen lite senare.',
  dialogs: {
    cancel: {
      confirm: {
        cancel_button: 'Behåll tiden',
        message: 'Om du avbokar tiden raderas alla uppgifter om bokningen, även ditt djurs ärende',
        title: 'Avboka tiden?',
      },
      success: {
        message: 'Ta hand om er',
        title: 'Tiden är avbokad',
      },
    },
    leave_queue: {
      confirm: {
        cancel_button: 'Stanna i kön',
        confirm_button: 'Lämna kön',
        message: 'Om du lämnar kön raderas alla uppgifter om bokningen, även ditt djurs ärende',
        title: 'Lämna kön?',
      },
      success: {
        message: 'Ta hand om er',
        title: 'Du har lämnat kön',
      },
    },
  },
  earlier: 'Tidigare',
  empty_state_message: 'När du har bokat en veterinär hittar du besöket här.',
  empty_state_title: 'Inga besök än',
  error_oops: 'Hoppsan',
  estimated_waiting_time: 'Beräknad väntetid',
  expecting_vet_assign: 'Veterinärteamet ringer dig snart. Kom ihåg att ha {{petName}} hos dig.',
  expecting_vet_assign_soon:
    'Vårt veterinärteam går igenom ditt ärende nu. Vi ringer alldeles strax, så ha {{petName}} nära dig.',
  go_back: 'Gå tillbaka',
  images: 'Foton',
  in_queue_title: 'I kö',
  journal: 'Journal',
  journal_title: '{{date}} med {{veterinary}}',
  leave_queue: 'Lämna kön',
  not_available_yet: 'Inte klart än',
  of: 'av',
  prescription: 'Recept',
  queue_position: 'Plats i kön',
  rate_appointment: 'Betygsätt besöket',
  screen_title: {
    list: 'Besök',
    queued_appointment_details: 'I kö med {{name}}',
  },
  tab_name: 'Besök',
  upcoming: 'Kommande',
  your_description: 'Din beskrivning',
}
