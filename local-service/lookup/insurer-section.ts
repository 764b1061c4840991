/*
 * Lets the clinic decide how insurers answer three questions: whether a pet is insured, which
 * policies there are, and whether a pet may be linked. A choice starts with a default, is changed
 * by the operation that decision builds for it, and is read elsewhere through the exported
 * functions. A fourth operation adds an insured pet for an owner.
 */
import { createChoice, findOwners } from '../clinic/key'
import { choiceField, operation, ownerField, required, textField, type ClinicSection } from '../clinic/section'
import { insuredPets, newlyInsured } from './insured-pets'

const checks = [
  ['approved', 'The pet is insured'],
  ['no-policy', 'There is no valid policy'],
  ['refused', 'The policy can’t be checked'],
  ['policies', 'One of these two policies may be the pet’s'],
  ['no-policies', 'The owner has no policies to choose from'],
  ['unnamed', 'Policies, but not whose they are'],
  ['unreachable', 'No answer'],
] as const

/**
 * With "usual" lookUp takes what the insurer's own entry says in "finds"; another value here
 * overrules it for whichever insurer is asked.
 */
const lookups = [
  ['usual', 'What each insurer usually finds'],
  ['one', 'One policy'],
  ['several', 'Several policies'],
  ['linked', 'It links the pets itself'],
  ['nothing', 'Nothing (404)'],
  ['refused', 'It refuses the details (422)'],
] as const

const links = [
  ['linked', 'It is linked'],
  ['refused', 'The insurer refuses it'],
  ['name-taken', 'The owner has a pet with the name in the policy'],
] as const

/**
 * The type is drawn from the first item of the pairs, so a new answer in a list is allowed here
 * without a second change.
 */
const check = createChoice<(typeof checks)[number][0]>('approved')
const lookup = createChoice<(typeof lookups)[number][0]>('usual')
const link = createChoice<(typeof links)[number][0]>('linked')

export const insurerAnswerFor = check.choiceFor
export const lookupAnswerFor = lookup.choiceFor
export const linkAnswerFor = link.choiceFor

/**
 * Value is inferred from the answers as literal strings, so the compiler refuses a list that is
 * paired with the choose function of another choice.
 */
const decision = <const Value extends string>(
  name: string,
  label: string,
  answers: readonly (readonly [Value, string])[],
  choose: (value: Value, key?: string) => void,
) =>
  operation({
    name,
    label: 'Save',
    fields: { answer: required(choiceField(label, answers)), key: ownerField('Only for') },
    // The key may be missing, as it isn't a required field, and is handed on as it came.
    run: ({ answer, key }) => {
      choose(answer, key)
      return { note: 'Saved.' }
    },
  })

/** Since the last time that an owner's pets were fetched. */
const insurePet = operation({
  name: 'insurer-pet',
  label: 'Insure another pet',
  fields: {
    key: required(ownerField('Owner', { placeholder: undefined })),
    name: required(textField('Name of the pet', { value: 'Clover' })),
  },
  run: async ({ key, name }) => {
    // One key can match several owners, and a row is stored for each of them, with the type, race,
    // birthdate and gender of newlyInsured.
    for (const owner of await findOwners(key)) insuredPets.push({ ...newlyInsured, name, ownerId: owner.user.id })
    return { note: 'The application fetches it with “Re-sync pet information”.' }
  },
})

export const insurerSection: ClinicSection = {
  title: 'Insurers',
  hint: 'They answer so until you change it.',
  operations: [
    decision('insurer', 'Before an insured pet is booked for', checks, check.choose),
    decision('insurer-lookup', 'When it looks for policies', lookups, lookup.choose),
    decision('insurer-link', 'When a pet is linked to a policy', links, link.choose),
    insurePet,
  ],
}
