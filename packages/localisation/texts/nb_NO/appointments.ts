/*
 * Supplies the Norwegian Bokmål wording for a pet owner's vet appointments: the lists of upcoming
 * and earlier bookings, the waiting queue, and the dialogs for giving either one up. It is pure
 * data with no logic. Names in double braces are ordinary characters here, and the code that
 * displays a string has to fill them in.
 */
import type { Translations } from '../translations'

/**
 * In both confirm dialogs cancel_button backs out of the dialog, not out of the booking: it reads
 * "keep the appointment" or "stay in the queue". Swapping in a plain word for cancel would blur
 * that. The 30 minute limit is fixed text inside bold tags.
 */
export const appointments: Translations['features']['appointments'] = {
  area_of_concern: 'Det gjelder',
  cancel_appointment: 'Avbestill timen',
  cancel_information: 'Vil du avbestille? Gjør det senest <bold>30 minutter</bold> før avtalt tid.',
  cant_load: 'Innholdet kan ikke hentes akkurat nå.\nPrøv igjen litt senere.',
  dialogs: {
    cancel: {
      confirm: {
        cancel_button: 'Behold timen',
        message: 'Hvis du avbestiller timen, slettes alle opplysninger om den, også saken til kjæledyret ditt',
        title: 'Vil du avbestille timen?',
      },
      success: {
        message: 'Ta vare på dere selv',
        title: 'Timen er avbestilt',
      },
    },
    leave_queue: {
      confirm: {
        cancel_button: 'Bli i køen',
        confirm_button: 'Forlat køen',
        message: 'Hvis du forlater køen, slettes alle opplysninger om bestillingen, også saken til kjæledyret ditt',
        title: 'Vil du forlate køen?',
      },
      success: {
        message: 'Ta vare på dere selv',
        title: 'Du har forlatt køen',
      },
    },
  },
  earlier: 'Tidligere',
  empty_state_message: 'Når du bestiller time hos en veterinær, finner du den her.',
  empty_state_title: 'Ingen timer ennå',
  error_oops: 'Ops',
  estimated_waiting_time: 'Forventet ventetid',
  expecting_vet_assign: 'Veterinærteamet ringer deg snart. Husk å ha {{petName}} hos deg.',
  expecting_vet_assign_soon:
    'Veterinærteamet ser på saken din nå. Vi ringer om et øyeblikk, så ha {{petName}} i nærheten.',
  go_back: 'Tilbake',
  images: 'Bilder',
  in_queue_title: 'I kø',
  journal: 'Journal',
  journal_title: '{{date}} hos {{veterinary}}',
  leave_queue: 'Forlat køen',
  not_available_yet: 'Ikke tilgjengelig ennå',
  of: 'av',
  prescription: 'Resept',
  queue_position: 'Plass i køen',
  rate_appointment: 'Vurder konsultasjonen',
  screen_title: {
    list: 'Timer',
    queued_appointment_details: 'I kø med {{name}}',
  },
  tab_name: 'Timer',
  upcoming: 'Kommende',
  your_description: 'Beskrivelsen din',
}
