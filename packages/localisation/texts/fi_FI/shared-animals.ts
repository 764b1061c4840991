/**
 * Words the sharing of one pet between several caretakers in Finnish: asking whether others look
 * after it, sending an invitation, accepting or ignoring it, and removing someone's access. Texts
 * for the sender and the receiver sit side by side, so check who is being addressed before editing
 * one. The message in animal_parents_invite_msg ends with a colon because something, such as the
 * invitation link, is expected to follow it. The yes_answer text starts with "Kyllä", the very
 * word that lookup's share_message tells the policy holder to choose, so the two should stay in
 * step. {{count}} is followed by a genitive singular, which reads correctly for 2 or more
 * caretakers.
 */
export const shared_animals = {
  accept_invitation: 'Hyväksy kutsu',
  animal_invite_parent: {
    cta: 'Jaa kutsu',
    subtitle:
      'Kuka muu pitää huolta siitä, että {{animalName}} voi hyvin? Lähetä kutsu, niin hän näkee lemmikin profiilin ja voi varata aikoja.',
    title: 'Kutsu huoltaja',
  },
  animal_multiple_parents: {
    no_answer: 'Ei, vain minun',
    subtitle: 'Jos huolehdit lemmikistäsi jonkun muun kanssa, kutsu hänetkin tähän sovellukseen',
    title: 'Onko {{animalName}} myös jonkun muun lemmikki?',
    yes_answer: 'Kyllä, muidenkin',
  },
  animal_parents_invite_msg:
    'Hei! Täällä {{firstName}} {{lastName}}. Kutsun sinut huoltajaksi Quilmar-sovelluksessa lemmikille, jonka nimi on {{animalName}}. Kun hyväksyt kutsun, voit varata lemmikille aikoja ja nähdä sen profiilin:',
  animal_parents_more_info:
    'Onko {{animalName}} muidenkin lemmikki? Lähetä heille kutsu. Kun he hyväksyvät sen, he näkevät lemmikin profiilin ja voivat varata aikoja puolestasi.',
  animal_parents_title: 'Lemmikin huoltajat',
  got_it: 'Selvä',
  ignore: 'Ohita',
  invitation_accepted: 'Kutsu hyväksytty',
  invitation_accepted_subtitle: '{{animalName}} näkyy nyt lemmikeissäsi',
  invite_expired_caption: 'Jos et ole vielä hyväksynyt kutsua, pyydä toista huoltajaa kutsumaan sinut uudelleen.',
  invite_expired_subtitle:
    'Olet joko jo hyväksynyt kutsun tai se on vanhentunut. Jos kutsu on vanhentunut, pyydä lemmikin huoltajalta uusi.',
  invite_expired_title: 'Kutsu on vanhentunut',
  invite_pet_parents: 'Kutsu huoltaja',
  invite_received_caption: 'Hyväksy kutsu, niin näet lemmikin profiilin ja voit varata aikoja.',
  invite_received_subtitle:
    '{{firstName}} {{lastName}} kutsui sinut lisäämään tilillesi lemmikin nimeltä {{animalName}}. Näet sen tiedot ja voit varata sille aikoja eläinlääkärille.',
  invite_received_title: 'Sait kutsun!',
  pet_parents: 'Huoltajat',
  remove_cta: 'Poista',
  remove_parent_dialog_subtitle: '{{parentName}} ei enää näe lemmikin profiilia eikä voi varata aikoja',
  remove_parent_dialog_title: 'Poistetaanko {{parentName}}?',
  removed_subtitle: 'Käyttöoikeus on poistettu',
  removed_title: 'Poistettu',
  shared_animal_parents: '{{animalName}} on {{count}} huoltajan lemmikki',
  subtitle: 'Päätä, kuka näkee lemmikkisi profiilin',
  you: 'sinä',
} as const
