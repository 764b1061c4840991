/*
 * Supplies the Canadian French wording for the appointment list, the waiting queue and the dialogs
 * that confirm cancelling or leaving. Two kinds of value get filled in at different times. The
 * support address is read from the shared en_GB contacts and baked into the text when the module
 * loads, while names in double braces stay in the string for whoever displays it to replace. The
 * index module places the object under features.appointments.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * Only cancel_information needs backticks, because it inserts a contact through ${...}; in
 * ordinary quotes that expression would be shown literally. Its <bold> pair is part of the text
 * and must stay balanced around the translated words. Double-brace names are lookup keys, so they
 * stay untranslated: with date "lundi" and veterinary "Dr X", journal_title reads "lundi avec Dr
 * X". The curly apostrophes are ordinary characters, so they don't end the single-quoted strings,
 * as a straight one would. The 12 hours is wording only; nothing here enforces that limit.
 */
export const appointments: Translations['features']['appointments'] = {
  area_of_concern: 'Motif de consultation',
  cancel_appointment: 'Annuler le rendez-vous',
  cancel_information: `Besoin d’annuler? Faites-le au moins <bold>12 heures</bold> avant l’heure prévue. S’il reste moins de temps, écrivez à ${contacts.telcoFrenchSupportEmail}.`,
  cant_load: 'Votre contenu ne peut pas être chargé pour le moment.\nRéessayez un peu plus tard.',
  dialogs: {
    cancel: {
      confirm: {
        cancel_button: 'Garder le rendez-vous',
        message:
          'Si vous annulez ce rendez-vous, tous les détails de la réservation seront effacés, y compris le dossier de votre animal',
        title: 'Annuler le rendez-vous?',
      },
      success: {
        message: 'Prenez soin de vous',
        title: 'Rendez-vous annulé',
      },
    },
    leave_queue: {
      confirm: {
        cancel_button: 'Rester dans la file',
        confirm_button: 'Quitter la file',
        message:
          'Si vous quittez la file d’attente, tous les détails de la réservation seront effacés, y compris le dossier de votre animal',
        title: 'Quitter la file d’attente?',
      },
      success: {
        message: 'Prenez soin de vous',
        title: 'Vous avez quitté la file d’attente',
      },
    },
  },
  earlier: 'Antérieurs',
  empty_state_message: 'Quand vous réserverez une consultation, vous la trouverez ici.',
  empty_state_title: 'Aucun rendez-vous pour le moment',
  error_oops: 'Oups',
  estimated_waiting_time: 'Temps d’attente estimé',
  expecting_vet_assign: 'Un praticien vous appellera bientôt. N’oubliez pas d’avoir {{petName}} avec vous.',
  expecting_vet_assign_soon:
    'Un praticien examine votre dossier. Nous vous appellerons dans un instant, alors gardez {{petName}} près de vous.',
  go_back: 'Retour',
  images: 'Photos',
  in_queue_title: 'En attente',
  journal: 'Notes de consultation',
  journal_title: '{{date}} avec {{veterinary}}',
  leave_queue: 'Quitter la file d’attente',
  not_available_yet: 'Pas encore disponible',
  of: 'sur',
  prescription: 'Ordonnance',
  queue_position: 'Place dans la file',
  rate_appointment: 'Évaluer le rendez-vous',
  screen_title: {
    list: 'Rendez-vous',
    queued_appointment_details: 'En attente avec {{name}}',
  },
  tab_name: 'Rendez-vous',
  upcoming: 'À venir',
  your_description: 'Votre description',
}
