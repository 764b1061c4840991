/*
 * Lets the signed-in owner read, change or delete their own account. `signedIn` runs before the
 * handlers, which take the owner from the context, and both reading and changing answer through
 * `showUser`. Deleting works directly on the shared lists of records, so its effect reaches
 * whatever else reads them.
 */
import { Hono } from 'hono'
import { parsePhoneNumberFromString } from 'libphonenumber-js'
import { countryIds } from './countries'
import { oneOf, readBody, readFields, text } from './fields'
import { signedIn, type SignedIn } from './owners'
import { animals, appointments, isAhead, owners, type Owner } from './records'
import { Refusal } from './refusal'

/**
 * For "+46701234567" this gives country code "46", number "701234567" and e164 "46701234567". A
 * phone that cannot be parsed gives empty texts for the first two, while e164 still comes from the
 * stored text.
 */
const showUser = ({ user }: Owner) => {
  const phone = parsePhoneNumberFromString(user.phone)
  return {
    ...user,
    phoneNumber: {
      countryCode: phone?.countryCallingCode ?? '',
      number: phone?.nationalNumber ?? '',
      e164: user.phone.replace('+', ''),
    },
  }
}

/** What owners may change about themselves without proof. */
export const userFields = {
  firstName: text(50),
  lastName: text(50),
  displayName: text(101),
  countryId: oneOf(countryIds),
  usStateId: text(2),
  address: text(),
  addressLineTwo: text(),
  city: text(),
  postalCode: text(20),
  timezone: text(),
}

const hasBookedAhead = ({ user }: Owner) =>
  appointments.some(appointment => appointment.customerId === user.id && isAhead(appointment))

/** Takes the owner's pets and appointments along. Whoever booked for a shared pet still finds it in the appointment. */
const deleteOwner = ({ user: { id } }: Owner) => {
  // Empties and refills the same array, since other modules hold a reference to it and an imported
  // binding cannot be reassigned.
  const keep = <Item>(items: Item[], isKept: (item: Item) => boolean) =>
    void items.splice(0, items.length, ...items.filter(isKept))
  keep(appointments, ({ customerId }) => customerId !== id)
  keep(owners, ({ user }) => user.id !== id)
  // Animals stay in the list and are only marked, whereas appointments and the owner are removed.
  for (const animal of animals) {
    if (animal.ownerId === id) animal.isDeleted = true
    animal.sharedWith = animal.sharedWith.filter(userId => userId !== id)
  }
}

export const userRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/', context => context.json({ data: showUser(context.get('owner')) }))
  .put('/', async context => {
    const owner = context.get('owner')
    Object.assign(owner.user, readFields(await readBody(context), userFields))
    return context.json({ data: showUser(owner) })
  })
  .delete('/', context => {
    // Must come before `deleteOwner`, which removes the very appointments that this check looks
    // for.
    if (hasBookedAhead(context.get('owner')))
      throw new Refusal(409, 'USER_HAS_BOOKED_APPOINTMENT', 'Please cancel your booked appointment first.')
    deleteOwner(context.get('owner'))
    return context.json({ data: null })
  })
