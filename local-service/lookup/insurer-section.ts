import { choiceField, operation, ownerField, required, type ClinicSection } from '../clinic/section'
import { createChoice } from '../clinic/key'

const answers = [
  ['approved', 'The pet is insured'],
  ['no-policy', 'There is no valid policy'],
  ['refused', 'The policy can’t be checked'],
  ['policies', 'One of these two policies may be the pet’s'],
  ['no-policies', 'The owner has no policies to choose from'],
  ['unnamed', 'Policies, but not whose they are'],
  ['unreachable', 'No answer'],
] as const

const { choose, choiceFor } = createChoice<(typeof answers)[number][0]>('approved')

export const insurerAnswerFor = choiceFor

export const insurerSection: ClinicSection = {
  title: 'Insurers',
  hint: 'Asked before an insured pet is booked for. They answer so until you change it.',
  operations: [
    operation({
      name: 'insurer',
      label: 'Save',
      fields: { answer: required(choiceField('What the insurer says', answers)), key: ownerField('Only for') },
      run: ({ answer, key }) => {
        choose(answer, key)
        return { note: 'Saved.' }
      },
    }),
  ],
}
