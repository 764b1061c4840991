/*
 * Lets the clinic page choose how checkouts end, for everybody or for one key. The payment routes
 * read the choice through `outcomeFor`.
 */
import { createChoice } from '../clinic/key'
import { choiceField, operation, ownerField, required, type ClinicSection } from '../clinic/section'

/**
 * The first of each pair is the stored value and the second its label; `Outcome` is derived from
 * the first.
 */
const choices = [
  ['usual', 'The card decides'],
  ['refused', 'The card is refused'],
  ['not-created', 'The provider can’t begin the payment'],
  ['untold', 'It is paid, but the application isn’t told'],
  ['late', 'It is paid, and booked ten seconds later'],
  ['no-page', 'The checkout page is missing'],
] as const

export type Outcome = (typeof choices)[number][0]

const { choose, choiceFor } = createChoice<Outcome>('usual')

/**
 * Read when a checkout is created, so a later choice leaves open checkouts alone.
 */
export const outcomeFor = choiceFor

export const paymentSection: ClinicSection = {
  title: 'Payments',
  hint: 'How the next checkouts end that owners open.',
  operations: [
    operation({
      name: 'payments',
      label: 'Save',
      fields: { next: required(choiceField('What happens', choices)), key: ownerField('Only for') },
      run: ({ next, key }) => {
        choose(next, key)
        return { note: 'Saved.' }
      },
    }),
  ],
}
