/*
 * Creates an owner from a form or a test's request and answers with a token for signing in. The
 * fields are put together from the account's readers, from the belongings that features declare,
 * and from a few with labels for the page. The account comes first, because pets and belongings
 * are added to it, and the token is issued for its uuid.
 */
import { countries } from '../countries'
import { addDemonstration } from '../demonstration'
import { features } from '../features'
import { readFields, text, wholeNumber } from '../fields'
import { userFields } from '../identity/user'
import { createOwner } from '../owners'
import { nextId } from '../tables'
import { issueToken } from '../tokens'
import { choiceField, operation, sent, textField, tickField, type ClinicSection, type Field } from './section'

/**
 * Pairs of a name with its `read`, which checks what is sent, and its `add`, which gives it to the
 * owner.
 */
const belongings = features.flatMap(feature => Object.entries(feature.belongings ?? {}))

/**
 * These fields have no label, so the page doesn't draw them. Those with a label are spread later
 * in the operation and replace any of the same name.
 */
const sentFields = (readers: [string, Field['read']][]): Record<string, Field> =>
  Object.fromEntries(readers.map(([name, read]) => [name, sent(read)]))

const accountFields = { ...userFields, email: text(), phone: text() }

export const newOwnerSection: ClinicSection = {
  title: 'New owner',
  hint: 'Gives a token that signs the owner in.',
  operations: [
    operation({
      name: 'owners',
      label: 'Create owner',
      fields: {
        ...sentFields([
          ...Object.entries(accountFields),
          ...belongings.map(([name, { read }]): [string, Field['read']] => [name, read]),
        ]),
        firstName: textField('First name', { value: 'Kim' }),
        lastName: textField('Last name', { value: 'Field' }),
        countryId: choiceField(
          'Market',
          countries.map(({ id, name }) => [id, name]),
          { value: 826 },
        ),
        /** What the demonstration owner has. */
        withPets: tickField('with pets and appointments', { value: true }),
        password: sent(text()),
        /** 0 gives a token that has already expired. */
        expiresInSeconds: sent(wholeNumber()),
      },
      // What is no part of the account or the belongings is taken out here, so `values` holds just
      // those two.
      run: async ({ withPets, password, expiresInSeconds, ...values }) => {
        const names = { firstName: 'Kim', lastName: 'Field', email: `owner-${nextId()}@example.com` }
        // Sent values come after the defaults and win. The number in the default address keeps
        // owners apart when nobody sends one.
        const owner = createOwner({ ...names, ...readFields(values, accountFields) }, { password })
        if (withPets) addDemonstration(owner)
        const wanted: Record<string, unknown> = values
        // Belongings that weren't sent are skipped. What `add` returns goes into the answer under
        // the name it was sent by, so a test learns what was made.
        const given = belongings
          .filter(([name]) => wanted[name] !== undefined)
          .map(([name, { add }]) => [name, add(owner, wanted[name])] as const)
        const token = await issueToken(owner.user.uuid, { expiresInSeconds })
        // The page shows `note` when it is done: the address on one line, the token on the next.
        return { ...Object.fromEntries(given), token, user: owner.user, note: `${owner.user.email}\n${token}` }
      },
    }),
  ],
}
