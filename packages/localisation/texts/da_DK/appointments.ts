/*
 * Holds the Danish text for the appointment list, the appointment details and the waiting queue,
 * as one nested object of plain strings. Nothing is computed here: a caller picks a string by its
 * key path, and the double-brace tokens are filled in later by name. The import is type-only, so
 * it vanishes at compile time and this module has no runtime dependency.
 */
import type { Translations } from '../translations'

/**
 * The annotation ties the keys to the shared Translations shape, so a missing or misspelt key is a
 * compile error. Tokens such as {{petName}} and the <bold> pair sit inside the strings and must
 * survive rewording letter for letter; with a pet called Bella, expecting_vet_assign ends "Husk at
 * have Bella hos dig." In both confirm dialogs cancel_button backs out of the dialog: it keeps the
 * appointment or the place in the queue. The string under "of" is a bare joining word, meant to
 * stand between two values.
 */
export const appointments: Translations['features']['appointments'] = {
  area_of_concern: 'Det drejer sig om',
  cancel_appointment: 'Aflys aftalen',
  cancel_information: 'Vil du aflyse? Gør det senest <bold>30 minutter</bold> før den aftalte tid.',
  cant_load: 'Indholdet kan ikke hentes lige nu.\nPrøv igen lidt senere.',
  dialogs: {
    cancel: {
      confirm: {
        cancel_button: 'Behold aftalen',
        message: 'Hvis du aflyser aftalen, slettes alle oplysninger om den, også dit kæledyrs sag',
        title: 'Vil du aflyse aftalen?',
      },
      success: {
        message: 'Pas godt på jer selv',
        title: 'Aftalen er aflyst',
      },
    },
    leave_queue: {
      confirm: {
        cancel_button: 'Bliv i køen',
        confirm_button: 'Forlad køen',
        message: 'Hvis du forlader køen, slettes alle oplysninger om bestillingen, også dit kæledyrs sag',
        title: 'Vil du forlade køen?',
      },
      success: {
        message: 'Pas godt på jer selv',
        title: 'Du har forladt køen',
      },
    },
  },
  earlier: 'Tidligere',
  empty_state_message: 'Når du bestiller tid hos en dyrlæge, finder du aftalen her.',
  empty_state_title: 'Ingen aftaler endnu',
  error_oops: 'Ups',
  estimated_waiting_time: 'Forventet ventetid',
  expecting_vet_assign: 'Vores dyrlægeteam ringer snart til dig. Husk at have {{petName}} hos dig.',
  expecting_vet_assign_soon:
    'Vores dyrlægeteam ser på din sag nu. Vi ringer om et øjeblik, så hold {{petName}} i nærheden.',
  go_back: 'Tilbage',
  images: 'Billeder',
  in_queue_title: 'I kø',
  journal: 'Journal',
  journal_title: '{{date}} hos {{veterinary}}',
  leave_queue: 'Forlad køen',
  not_available_yet: 'Ikke klar endnu',
  of: 'af',
  prescription: 'Recept',
  queue_position: 'Plads i køen',
  rate_appointment: 'Bedøm konsultationen',
  screen_title: {
    list: 'Aftaler',
    queued_appointment_details: 'I kø med {{name}}',
  },
  tab_name: 'Aftaler',
  upcoming: 'Kommende',
  your_description: 'Din beskrivelse',
}
