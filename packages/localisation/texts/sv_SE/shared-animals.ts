import type { Translations } from '../translations'

export const shared_animals: Translations['features']['shared_animals'] = {
  accept_invitation: 'Tacka ja till inbjudan',
  animal_invite_parent: {
    cta: 'Dela inbjudan',
    subtitle:
      'Skicka en inbjudan till alla som hjälper till att ta hand om {{animalName}}. De kan då se profilen och boka tider.',
    title: 'Bjud in en medägare till Quilmar',
  },
  animal_multiple_parents: {
    no_answer: 'Nej, det är bara jag',
    subtitle: 'Om du tar hand om {{petName}} tillsammans med någon annan kan du bjuda in den personen till appen',
    title: 'Har {{animalName}} fler ägare?',
    yes_answer: 'Ja, det finns fler',
  },
  animal_parents_invite_msg:
    'Hej! Det är {{firstName}} {{lastName}}. Jag vill bjuda in dig som medägare till {{animalName}} i Quilmar-appen. Om du tackar ja kan du boka tid för {{animalName}} och se profilen:',
  animal_parents_more_info:
    'Har {{animalName}} fler ägare? Skicka en inbjudan till dem. Om de tackar ja kan de se profilen för {{animalName}} och boka tider åt dig.',
  animal_parents_title: 'Ägare till {{animalName}}',
  got_it: 'Jag förstår',
  ignore: 'Ignorera',
  invitation_accepted: 'Du har tackat ja till inbjudan',
  invitation_accepted_subtitle: 'Nu har du tillgång till {{animalName}}',
  invite_expired_caption: 'Om du inte har tackat ja till inbjudan än, be den andra personen att bjuda in dig igen.',
  invite_expired_subtitle:
    'Antingen har du redan tackat ja eller så har tiden gått ut. Be i så fall djurets ägare att skicka inbjudan igen.',
  invite_expired_title: 'Inbjudan gäller inte längre',
  invite_pet_parents: 'Bjud in en medägare',
  invite_received_caption: 'Då kan du se djurets profil och boka besök.',
  invite_received_subtitle:
    '{{firstName}} {{lastName}} har bjudit in dig att lägga till {{animalName}} i ditt konto. Då kan du se alla uppgifter om {{animalName}} och boka veterinärbesök.',
  invite_received_title: 'Du har fått en inbjudan!',
  pet_parents: 'Djurets ägare',
  remove_cta: 'Ta bort',
  remove_parent_dialog_subtitle: '{{parentName}} kan inte längre se profilen för {{animalName}} eller boka tider',
  remove_parent_dialog_title: 'Ta bort {{parentName}}?',
  removed_subtitle: 'Personen har inte längre tillgång till djuret',
  removed_title: 'Borttagen',
  shared_animal_parents: '{{animalName}} har {{count}} ägare',
  subtitle: 'Bestäm vilka som har tillgång till djurets profil',
  you: 'du',
}
