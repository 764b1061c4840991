export const triage = {
  answer_is_required: 'Täytä tämä kenttä',
  loading_last_step: 'Seuraavaa vaihetta valmistellaan…',
  next: 'Seuraava',
  resume_journey_dialog_restart_button: 'Aloita alusta',
  resume_journey_dialog_resume_button: 'Jatka tapausta',
  resume_journey_dialog_subtitle: 'Haluatko jatkaa siitä, mihin viimeksi jäit?',
  resume_journey_dialog_title: 'Jatketaanko tapausta?',
  skip: 'Ohita',
  start: 'Aloita',
} as const
