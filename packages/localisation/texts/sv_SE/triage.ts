import type { Translations } from '../translations'

export const triage: Translations['features']['triage'] = {
  answer_is_required: 'Du behöver fylla i fältet',
  loading_last_step: 'Förbereder nästa steg\u00a0…',
  next: 'Nästa',
  resume_journey_dialog_restart_button: 'Börja om från början',
  resume_journey_dialog_resume_button: 'Fortsätt med ärendet',
  resume_journey_dialog_subtitle: 'Vill du fortsätta där du slutade förra gången?',
  resume_journey_dialog_title: 'Fortsätta med ärendet?',
  skip: 'Hoppa över',
  start: 'Starta',
}
