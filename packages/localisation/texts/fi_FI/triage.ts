/**
 * Supplies the Finnish text for moving through the questions about a pet's case: starting,
 * skipping, going on, and flagging a required answer that was left empty. The resume dialog offers
 * two choices for an unfinished case, and its restart button means starting from the beginning
 * while its resume button keeps the earlier progress, so the two labels must not be swapped.
 */
export const triage = {
  answer_is_required: 'Täytä tämä kenttä',
  loading_last_step: 'Seuraavaa vaihetta valmistellaan…',
  next: 'Seuraava',
  resume_journey_dialog_restart_button: 'Aloita alusta',
  resume_journey_dialog_resume_button: 'Jatka',
  resume_journey_dialog_subtitle: 'Voit jatkaa kesken jäänyttä tapausta tai aloittaa alusta.',
  resume_journey_dialog_title: 'Jatketaanko siitä, mihin jäit?',
  skip: 'Ohita',
  start: 'Aloita',
} as const
