/*
 * Norwegian Bokmål texts for starting, stepping through and resuming a case, typed against the
 * triage section of Translations so the compiler checks the keys.
 */
import type { Translations } from '../translations'

export const triage: Translations['features']['triage'] = {
  answer_is_required: 'Du må fylle ut dette feltet',
  loading_last_step: 'Vi gjør klart neste trinn\u00a0…',
  next: 'Neste',
  resume_journey_dialog_restart_button: 'Start på nytt',
  resume_journey_dialog_resume_button: 'Fortsett saken',
  resume_journey_dialog_subtitle: 'Vil du fortsette der du slapp sist?',
  resume_journey_dialog_title: 'Vil du fortsette saken?',
  skip: 'Hopp over',
  start: 'Start',
}
