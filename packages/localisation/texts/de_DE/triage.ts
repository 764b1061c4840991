export const triage = {
  answer_is_required: 'Bitte fülle dieses Feld aus',
  loading_last_step: 'Der nächste Schritt wird vorbereitet\u00a0…',
  next: 'Weiter',
  resume_journey_dialog_restart_button: 'Von vorn beginnen',
  resume_journey_dialog_resume_button: 'Fall fortsetzen',
  resume_journey_dialog_subtitle: 'Möchtest du da weitermachen, wo du aufgehört hast?',
  resume_journey_dialog_title: 'Fall fortsetzen?',
  skip: 'Überspringen',
  start: 'Starten',
} as const
