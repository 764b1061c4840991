/*
 * Contains the Danish text for sharing a pet's profile between several owners. One part speaks to
 * the owner who invites, lists or removes others; the other speaks to the person who receives an
 * invitation and accepts it, ignores it or finds it expired. Names of people and animals come in
 * through tokens.
 */
import type { Translations } from '../translations'

/**
 * animal_parents_invite_msg ends in a colon because it leads into something placed after it, so
 * that ending should stay. The expired text covers two cases at once, an invitation already
 * accepted and one that has run out, and so must not claim that access was lost.
 * shared_animal_parents puts the number after a label, "Ejere af Bella: 3", which avoids bending
 * the noun to fit the count.
 */
export const shared_animals: Translations['features']['shared_animals'] = {
  accept_invitation: 'Accepter invitationen',
  animal_invite_parent: {
    cta: 'Del invitationen',
    subtitle:
      'Send en invitation til alle, der er med til at passe {{animalName}}. Så kan de se profilen og bestille tid.',
    title: 'Inviter en medejer',
  },
  animal_multiple_parents: {
    no_answer: 'Nej, det er kun mig',
    subtitle: 'Hvis I er flere om dit kæledyr, kan du invitere de andre til appen',
    title: 'Har {{animalName}} andre ejere?',
    yes_answer: 'Ja, vi er flere',
  },
  animal_parents_invite_msg:
    'Hej! Det er {{firstName}} {{lastName}}. Jeg vil gerne invitere dig som medejer af {{animalName}} i Quilmar-appen. Hvis du siger ja, kan du bestille tid til {{animalName}} og se profilen:',
  animal_parents_more_info:
    'Har {{animalName}} flere ejere? Send dem en invitation. Hvis de siger ja, kan de se profilen for {{animalName}} og bestille tid på dine vegne.',
  animal_parents_title: 'Ejere af {{animalName}}',
  got_it: 'Forstået',
  ignore: 'Ignorer',
  invitation_accepted: 'Invitationen er accepteret',
  invitation_accepted_subtitle: 'Du har nu adgang til {{animalName}}',
  invite_expired_caption:
    'Hvis du ikke har accepteret invitationen endnu, så bed den anden ejer om at invitere dig igen.',
  invite_expired_subtitle:
    'Enten har du allerede accepteret, eller også er invitationen udløbet. Er den udløbet, så bed ejeren om at sende den igen.',
  invite_expired_title: 'Invitationen er udløbet',
  invite_pet_parents: 'Inviter en medejer',
  invite_received_caption: 'Så kan du se profilen og bestille konsultationer.',
  invite_received_subtitle:
    '{{firstName}} {{lastName}} har inviteret dig til at tilføje {{animalName}} til din konto. Så kan du se alle oplysninger om {{animalName}} og bestille tid hos dyrlægen.',
  invite_received_title: 'Du er blevet inviteret!',
  pet_parents: 'Ejere',
  remove_cta: 'Fjern',
  remove_parent_dialog_subtitle: '{{parentName}} kan ikke længere se profilen eller bestille tid',
  remove_parent_dialog_title: 'Vil du fjerne {{parentName}}?',
  removed_subtitle: 'Adgangen er fjernet',
  removed_title: 'Fjernet',
  shared_animal_parents: 'Ejere af {{animalName}}: {{count}}',
  subtitle: 'Bestem, hvem der kan se dit kæledyrs profil',
  you: 'dig',
}
