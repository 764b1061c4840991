/*
 * Shows, changes and deletes the account of the signed-in owner. Reading and changing both answer
 * through the same view of the user, and deleting is refused while an appointment lies ahead.
 */
import { Hono } from 'hono'
import { parsePhoneNumberFromString } from 'libphonenumber-js'
import { appointments, isAhead } from '../appointments/records'
import { countryIds } from '../countries'
import { oneOf, readBody, readFields, text } from '../fields'
import { signedIn, type SignedIn, type Owner } from '../owners'
import { Refusal } from '../refusal'
import { forgetOwner } from '../tables'

const showUser = ({ user }: Owner) => {
  // A number that can't be parsed gives empty parts instead of an error. "+46701234567" gives the
  // calling code 46, the number 701234567 and an e164 without its plus.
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
  appointments.some(appointment => appointment.ownerId === user.id && isAhead(appointment))

export const userRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/', context => context.json({ data: showUser(context.get('owner')) }))
  .put('/', async context => {
    const owner = context.get('owner')
    // The body is read before the assignment, so a refused field changes nothing.
    Object.assign(owner.user, readFields(await readBody(context), userFields))
    return context.json({ data: showUser(owner) })
  })
  .delete('/', context => {
    // The check must come before forgetOwner, so that the 409 leaves the account as it was.
    if (hasBookedAhead(context.get('owner')))
      throw new Refusal(409, 'USER_HAS_BOOKED_APPOINTMENT', 'Please cancel your booked appointment first.')
    forgetOwner(context.get('owner').user.id)
    return context.json({ data: null })
  })
