/**
 * Supplies the British English wording for sharing a pet's profile: inviting another pet parent,
 * receiving or missing an invitation, and removing someone's access. Placeholder names vary
 * between neighbouring texts, so the values passed in must match the exact text: within
 * `animal_multiple_parents` the title needs `animalName` while the subtitle needs `petName`. The
 * `invite_expired_` texts cover both an invitation that ran out and one already accepted, so their
 * wording has to stay true for either. `animal_parents_invite_msg` is written in the sender's
 * voice and ends with a colon, which leaves room for something to follow it.
 */
export const shared_animals = {
  accept_invitation: 'Accept invitation',
  animal_invite_parent: {
    cta: 'Share invitation',
    subtitle:
      'Send an invitation to everyone who helps to look after {{animalName}}. They’ll be able to view the pet profile and book appointments.',
    title: 'Invite pet parent',
  },
  animal_multiple_parents: {
    no_answer: 'No, I’m the only one',
    subtitle: 'If you co-parent {{petName}} with someone else, consider inviting them to this app',
    title: 'Does {{animalName}} have other pet parents?',
    yes_answer: 'Yes, there are others',
  },
  animal_parents_invite_msg:
    "Hi! {{firstName}} {{lastName}} here, I'm inviting you to be a pet parent for {{animalName}} in the Quilmar app. If you accept, you can book an appointment for {{animalName}} and view the pet profile:",
  animal_parents_more_info:
    'Does {{animalName}} have more pet parents? Send them an invite. If they accept, they can view {{animalName}}’s pet profile and book appointments on your behalf.',
  animal_parents_title: "{{animalName}}'s pet parents",
  got_it: 'Got it',
  ignore: 'Ignore',
  invitation_accepted: 'Invitation accepted',
  invitation_accepted_subtitle: 'You now have access to {{animalName}}',
  invite_expired_caption:
    'If you have not yet accepted the invitation, ask the other person if they can invite you again.',
  invite_expired_subtitle:
    'Either you’ve already accepted or time ran out on the invitation. In that case, ask the pet parent to send you the invite again.',
  invite_expired_title: 'Invitation expired',
  invite_pet_parents: 'Invite pet parent',
  invite_received_caption: 'This allows you to access the pet profile and to book consultations.',
  invite_received_subtitle:
    "{{firstName}} {{lastName}} invited you to add {{animalName}}'s pet profile to your account. This lets you access pet details and book vet appointments for {{animalName}}.",
  invite_received_title: 'You’ve been invited!',
  pet_parents: 'Pet parents',
  remove_cta: 'Remove',
  remove_parent_dialog_subtitle: '{{parentName}} won’t be able to view the pet profile and book appointments',
  remove_parent_dialog_title: 'Remove {{parentName}}?',
  removed_subtitle: 'The access has been removed',
  removed_title: 'Removed',
  shared_animal_parents: '{{animalName}} has {{count}} pet parents',
  subtitle: "Manage access to your pet's profile",
  you: 'you',
} as const
