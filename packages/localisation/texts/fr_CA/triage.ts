/*
 * Canadian French texts for the questions that lead to a booking, including the choice between
 * resuming an unfinished booking and starting over.
 */
import type { Translations } from '../translations'

/**
 * In the resume dialog, both the title and the subtitle ask whether to go on, so the resume button
 * is the yes and the restart button the no.
 */
export const triage: Translations['features']['triage'] = {
  answer_is_required: 'Ce champ est obligatoire',
  loading_last_step: 'Recherche des rendez-vous disponibles...',
  next: 'Suivant',
  resume_journey_dialog_restart_button: 'Recommencer',
  resume_journey_dialog_resume_button: 'Reprendre la réservation',
  resume_journey_dialog_subtitle: 'Voulez-vous continuer là où vous en étiez la dernière fois?',
  resume_journey_dialog_title: 'Reprendre votre réservation précédente?',
  skip: 'Passer',
  start: 'Commencer',
}
