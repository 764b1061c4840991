/**
 * Holds the German wording for sharing a pet's profile with other carers: asking whether there are
 * any, sending an invitation, receiving or losing one, and removing someone. Names in double
 * braces, such as {{animalName}} or {{parentName}}, are slots filled when a text is shown, so they
 * must keep their exact spelling; with parentName "Jo" the removal title reads "Jo entfernen?".
 * The reader is addressed as du. Because of as const each text keeps its literal type and is
 * read-only to the type checker. The carer count follows a colon, so one wording serves for 1 and
 * for 3.
 */
export const shared_animals = {
  accept_invitation: 'Einladung annehmen',
  animal_invite_parent: {
    cta: 'Einladung teilen',
    subtitle:
      'Schick allen eine Einladung, die sich mit dir um {{animalName}} kümmern. Sie können dann das Tierprofil sehen und Termine buchen.',
    title: 'Bezugsperson einladen',
  },
  animal_multiple_parents: {
    no_answer: 'Nein, nur mich',
    subtitle: 'Wenn du dich nicht allein um dein Tier kümmerst, lade die anderen in die App ein',
    title: 'Hat {{animalName}} noch andere Bezugspersonen?',
    yes_answer: 'Ja, es gibt noch andere',
  },
  animal_parents_invite_msg:
    'Hallo! Hier ist {{firstName}} {{lastName}}. Ich möchte dich in der Quilmar-App als Bezugsperson von {{animalName}} eintragen. Wenn du annimmst, kannst du Termine für {{animalName}} buchen und das Tierprofil ansehen.',
  animal_parents_more_info:
    'Hat {{animalName}} weitere Bezugspersonen? Schick ihnen eine Einladung. Wenn sie annehmen, können sie das Profil von {{animalName}} sehen und für dich Termine buchen.',
  animal_parents_title: 'Bezugspersonen von {{animalName}}',
  got_it: 'Verstanden',
  ignore: 'Ignorieren',
  invitation_accepted: 'Einladung angenommen',
  invitation_accepted_subtitle: 'Du hast jetzt Zugriff auf das Profil von {{animalName}}',
  invite_expired_caption: 'Wenn du die Einladung noch nicht angenommen hast, bitte die andere Person um eine neue.',
  invite_expired_subtitle:
    'Entweder hast du die Einladung schon angenommen oder sie ist abgelaufen. In diesem Fall kann dir die Bezugsperson eine neue schicken.',
  invite_expired_title: 'Einladung abgelaufen',
  invite_pet_parents: 'Bezugsperson einladen',
  invite_received_caption: 'Damit kannst du das Tierprofil ansehen und Termine buchen.',
  invite_received_subtitle:
    '{{firstName}} {{lastName}} lädt dich ein, das Profil von {{animalName}} in dein Konto aufzunehmen. So siehst du alle Angaben und kannst Tierarzttermine für {{animalName}} buchen.',
  invite_received_title: 'Du bist eingeladen!',
  pet_parents: 'Bezugspersonen',
  remove_cta: 'Entfernen',
  remove_parent_dialog_subtitle:
    '{{parentName}} kann dann das Tierprofil nicht mehr sehen und keine Termine mehr buchen',
  remove_parent_dialog_title: '{{parentName}} entfernen?',
  removed_subtitle: 'Der Zugriff auf das Tierprofil ist aufgehoben',
  removed_title: 'Entfernt',
  shared_animal_parents: 'Eingetragene Bezugspersonen: {{count}}',
  subtitle: 'Bestimme, wer das Profil sehen kann',
  you: 'du',
} as const
