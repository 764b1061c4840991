/*
 * Supplies the Norwegian Bokmål text for sharing a pet's profile between owners: sending an
 * invitation, accepting or ignoring it, and removing someone's access. Inviter and invitee have
 * separate strings, because each needs the situation explained from their own side.
 */
import type { Translations } from '../translations'

/**
 * The invite message ends in a colon and contains no link, so it reads as a lead-in to whatever is
 * placed after it. The expired subtitle deliberately covers two outcomes, already accepted or run
 * out, so it stays true in either case. In shared_animal_parents the number follows a colon, which
 * avoids a separate singular form: a count of 2 for Bella gives "Eiere av Bella: 2".
 */
export const shared_animals: Translations['features']['shared_animals'] = {
  accept_invitation: 'Godta invitasjonen',
  animal_invite_parent: {
    cta: 'Del invitasjonen',
    subtitle:
      'Send en invitasjon til alle som er med på å ta vare på {{animalName}}. Da kan de se profilen og bestille time.',
    title: 'Inviter en medeier',
  },
  animal_multiple_parents: {
    no_answer: 'Nei, det er bare meg',
    subtitle: 'Hvis dere er flere om kjæledyret, kan du invitere de andre til appen',
    title: 'Har {{animalName}} andre eiere?',
    yes_answer: 'Ja, vi er flere',
  },
  animal_parents_invite_msg:
    'Hei! Dette er {{firstName}} {{lastName}}. Jeg vil gjerne invitere deg som medeier av {{animalName}} i Quilmar-appen. Hvis du godtar, kan du bestille time for {{animalName}} og se profilen:',
  animal_parents_more_info:
    'Har {{animalName}} flere eiere? Send dem en invitasjon. Hvis de godtar, kan de se profilen til {{animalName}} og bestille time på dine vegne.',
  animal_parents_title: 'Eiere av {{animalName}}',
  got_it: 'Greit',
  ignore: 'Ignorer',
  invitation_accepted: 'Invitasjonen er godtatt',
  invitation_accepted_subtitle: 'Du har nå tilgang til {{animalName}}',
  invite_expired_caption:
    'Hvis du ikke har godtatt invitasjonen ennå, kan du be den andre eieren om å invitere deg på nytt.',
  invite_expired_subtitle:
    'Enten har du allerede godtatt, eller så er invitasjonen utløpt. Hvis den er utløpt, kan du be eieren om å sende den på nytt.',
  invite_expired_title: 'Invitasjonen er utløpt',
  invite_pet_parents: 'Inviter en medeier',
  invite_received_caption: 'Da kan du se profilen og bestille konsultasjoner.',
  invite_received_subtitle:
    '{{firstName}} {{lastName}} har invitert deg til å legge til {{animalName}} på kontoen din. Da kan du se alle opplysninger om {{animalName}} og bestille time hos veterinæren.',
  invite_received_title: 'Du er invitert!',
  pet_parents: 'Eiere',
  remove_cta: 'Fjern',
  remove_parent_dialog_subtitle: '{{parentName}} kan ikke lenger se profilen eller bestille time',
  remove_parent_dialog_title: 'Vil du fjerne {{parentName}}?',
  removed_subtitle: 'Tilgangen er fjernet',
  removed_title: 'Fjernet',
  shared_animal_parents: 'Eiere av {{animalName}}: {{count}}',
  subtitle: 'Bestem hvem som har tilgang til profilen til kjæledyret ditt',
  you: 'deg',
}
