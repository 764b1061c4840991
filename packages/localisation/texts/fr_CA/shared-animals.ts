/*
 * Canadian French texts for sharing an animal's profile between several owners. They serve both
 * sides: the owner who invites or removes someone, and the person who receives an invitation and
 * accepts it, ignores it or finds it expired. Names and counts come in through {{...}}
 * placeholders, whose names must match what the calling code passes.
 */
import type { Translations } from '../translations'

/**
 * animal_parents_invite_msg is written in the sender's own voice, so {{firstName}} and
 * {{lastName}} are the inviting owner there, just as in invite_received_subtitle. It repeats
 * {{animalName}} and ends in a colon, so it reads as the lead-in to whatever follows it. The
 * invite_expired texts cover two cases at once, an invitation already accepted and one no longer
 * valid, and so must not claim that either is the cause. animal_multiple_parents uses {{petName}}
 * in its subtitle but {{animalName}} in its title, so showing both needs both values.
 */
export const shared_animals: Translations['features']['shared_animals'] = {
  accept_invitation: 'Accepter l’invitation',
  animal_invite_parent: {
    cta: 'Envoyer l’invitation',
    subtitle:
      '{{animalName}} compte aussi sur d’autres personnes? Envoyez-leur une invitation. Elles pourront voir son profil et prendre des rendez-vous.',
    title: 'Inviter un propriétaire',
  },
  animal_multiple_parents: {
    no_answer: 'Non, il n’y a que moi',
    subtitle: 'Si {{petName}} vit aussi avec une autre personne, pensez à inviter cette personne dans l’application',
    title: 'Y a-t-il d’autres propriétaires pour {{animalName}}?',
    yes_answer: 'Oui, il y en a d’autres',
  },
  animal_parents_invite_msg:
    'Bonjour! Ici {{firstName}} {{lastName}}. Je vous invite à vous joindre à moi comme propriétaire pour {{animalName}} dans l’application Sorvane. Si vous acceptez, vous pourrez prendre des rendez-vous pour {{animalName}} et voir son profil\u00a0:',
  animal_parents_more_info:
    'Y a-t-il d’autres propriétaires pour {{animalName}}? Envoyez-leur une invitation. En l’acceptant, ils pourront voir le profil et prendre des rendez-vous pour {{animalName}} en votre nom.',
  animal_parents_title: '{{animalName}}\u00a0: propriétaires',
  got_it: 'Compris',
  ignore: 'Ignorer',
  invitation_accepted: 'Invitation acceptée',
  invitation_accepted_subtitle: '{{animalName}} figure maintenant dans votre compte',
  invite_expired_caption:
    'Si vous n’avez pas encore accepté l’invitation, demandez à l’autre personne de vous inviter de nouveau.',
  invite_expired_subtitle:
    'Soit vous avez déjà accepté l’invitation, soit elle n’est plus valide. Dans ce cas, demandez au propriétaire de l’animal de vous l’envoyer de nouveau.',
  invite_expired_title: 'Invitation expirée',
  invite_pet_parents: 'Inviter un propriétaire',
  invite_received_caption: 'Vous pourrez ainsi voir le profil de l’animal et réserver des consultations.',
  invite_received_subtitle:
    '{{firstName}} {{lastName}} vous invite à ajouter {{animalName}} à votre compte. Vous pourrez ainsi voir ses renseignements et prendre des rendez-vous pour {{animalName}}.',
  invite_received_title: 'Vous avez reçu une invitation!',
  pet_parents: 'Propriétaires',
  remove_cta: 'Retirer',
  remove_parent_dialog_subtitle: '{{parentName}} ne pourra plus voir le profil de l’animal ni prendre des rendez-vous',
  remove_parent_dialog_title: 'Retirer {{parentName}}?',
  removed_subtitle: 'L’accès a été retiré',
  removed_title: 'C’est fait',
  shared_animal_parents: '{{animalName}} a {{count}} propriétaires',
  subtitle: 'Gérez l’accès au profil de votre animal',
  you: 'vous',
}
