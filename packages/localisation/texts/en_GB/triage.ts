/**
 * Supplies the British English wording for moving through a step-by-step questionnaire, including
 * the dialog that lets a user resume an unfinished case or start again.
 */
export const triage = {
  answer_is_required: 'This field is required',
  loading_last_step: 'Preparing next step...',
  next: 'Next',
  resume_journey_dialog_restart_button: 'Start all over again',
  resume_journey_dialog_resume_button: 'Resume case',
  resume_journey_dialog_subtitle: 'Would you like to pick up where you left off last time?',
  resume_journey_dialog_title: 'Resume case?',
  skip: 'Skip',
  start: 'Start',
} as const
