/*
 * Supplies the Danish button labels and messages for the step-by-step questions about a case,
 * including the dialog for resuming one left unfinished.
 */
import type { Translations } from '../translations'

/**
 * In the resume dialog, the restart button begins again from the first step, while the resume
 * button goes on with the saved case.
 */
export const triage: Translations['features']['triage'] = {
  answer_is_required: 'Du skal udfylde dette felt',
  loading_last_step: 'Vi gør næste trin klar\u00a0…',
  next: 'Næste',
  resume_journey_dialog_restart_button: 'Start forfra',
  resume_journey_dialog_resume_button: 'Fortsæt sagen',
  resume_journey_dialog_subtitle: 'Vil du fortsætte, hvor du slap sidst?',
  resume_journey_dialog_title: 'Vil du fortsætte sagen?',
  skip: 'Spring over',
  start: 'Start',
}
