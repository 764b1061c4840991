/*
 * Proves phone numbers and e-mail addresses with six-digit codes. A verification is started for an
 * owner, gets a code by message, and is confirmed with its reference and that code, which may
 * write the proven value into the owner's record. The routes share the `verifications` list, and
 * each one is changed in place as codes are sent, mistyped or accepted. Asking again either renews
 * the code or, after too many mistakes, starts a new verification.
 */
import { randomInt, randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { parsePhoneNumberFromString } from 'libphonenumber-js'
import { flag, oneOf, readBody, readFields, text } from './fields'
import { isEmail } from './identity/forms'
import { findOwnerByEmail, signedIn, type SignedIn } from './owners'
import { removeMessages, sendMessage } from './clinic/outbox'
import { verifications, type Owner, type Verification } from './records'
import { notFound, Refusal } from './refusal'

/**
 * The fifth wrong code is still answered with CODE_WRONG; from the sixth try on even the right
 * code is refused.
 */
const mostWrongCodes = 5

/**
 * The details are spread first so that the fresh fields win. `/resend` relies on this when it
 * passes a whole former verification: the copy gets its own reference and a count of zero, and the
 * former one stays used up.
 */
const startVerification = (details: Pick<Verification, 'owner' | 'kind' | 'to' | 'changesAccount'>) => {
  const verification = { ...details, reference: randomUUID(), code: '', isVerified: false, wrongCodes: 0 }
  verifications.push(verification)
  return verification
}

/**
 * Writes the code into the verification itself, so a code sent earlier stops working once another
 * is sent.
 */
const sendCode = (verification: Verification) => {
  // The upper bound is excluded, so the number is 0 to 999999. Padding keeps six digits: 42
  // becomes "000042".
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  const { kind, to, reference } = Object.assign(verification, { code })
  if (kind === 'phoneNumber') sendMessage({ to, text: `Your code is ${code}.`, code })
  else sendMessage({ to, text: 'Confirm your email address', code, verificationRef: reference })
}

/**
 * With an owner, somebody else's reference is answered exactly like an unknown one. Without an
 * owner the reference alone decides, as the e-mail link needs.
 */
const findVerification = (reference: string, owner?: Owner) => {
  const found = verifications.find(
    verification => verification.reference === reference && (!owner || verification.owner === owner),
  )
  if (!found) throw notFound('verification')
  return found
}

const show = ({ reference, isVerified }: Verification) => ({
  verificationRef: reference,
  isActive: !isVerified,
  isVerified,
})

/**
 * No default country is given, so the number must be typed in international form. Spaces and the
 * like are dropped: "+46 70 123 45 67" is returned as "+46701234567", the form that is stored.
 */
const readPhone = (typed: string) => {
  const phone = parsePhoneNumberFromString(typed)
  if (!phone?.isValid()) throw new Refusal(422, 'PHONE_NUMBER_INVALID', 'Please check the phone number.')
  return phone.number
}

/**
 * An owner may name the address they already have; only an address held by a different account is
 * refused.
 */
const readEmail = (typed: string, owner: Owner) => {
  if (!isEmail(typed)) throw new Refusal(422, 'EMAIL_INVALID', 'Please check the email address.')
  const holder = findOwnerByEmail(typed)
  if (holder && holder.user.email !== owner.user.email)
    throw new Refusal(409, 'EMAIL_TAKEN', 'Another account has this email address.')
  return typed
}

/**
 * The state is checked before the code, so tries on a finished verification neither count nor
 * succeed. A wrong code is counted before the refusal is thrown, otherwise the limit would never
 * be reached.
 */
const confirm = (verification: Verification, code: string) => {
  if (verification.isVerified || verification.wrongCodes >= mostWrongCodes)
    throw new Refusal(409, 'VERIFICATION_OVER', 'Please ask for a new code.')
  if (code !== verification.code) {
    verification.wrongCodes++
    throw new Refusal(422, 'CODE_WRONG', 'This code is wrong.')
  }
  verification.isVerified = true
  removeMessages(verification.reference)
  const { kind, to, changesAccount, owner } = verification
  // A proven phone number always goes into the account. An e-mail address that does not change the
  // account is merely marked as verified.
  if (kind === 'phoneNumber') Object.assign(owner.user, { phone: to, phoneVerified: true })
  else if (changesAccount) Object.assign(owner.user, { email: to, emailVerified: true })
}

const proof = { otp: text(6), verificationRef: text() }

export const confirmByEmail = async (context: Context) => {
  const { otp, verificationRef } = readFields(await readBody(context), proof, ['otp', 'verificationRef'])
  confirm(findVerification(verificationRef), otp)
  return { data: null }
}

/** Proves that a phone number or an e-mail address belongs to the owner who names it. */
export const verificationRoutes = new Hono<SignedIn>()
  // The link in the e-mail may be opened where nobody is signed in.
  .post('/email/verify', async context => context.json(await confirmByEmail(context)))
  .use(signedIn)
  .post('/start', async context => {
    const owner = context.get('owner')
    const readers = {
      verificationType: oneOf(['phoneNumber', 'email'] as const),
      phoneNumber: text(30),
      email: text(254),
      isPolicyHolder: flag,
    }
    const fields = readFields(await readBody(context), readers, ['verificationType'])
    const kind = fields.verificationType
    // The readers run while the argument is being built, so a refused number or address leaves no
    // verification in the list.
    const verification = startVerification({
      owner,
      kind,
      to: kind === 'email' ? readEmail(fields.email ?? '', owner) : readPhone(fields.phoneNumber ?? ''),
      // With the flag it is the address of an insurance policy, not that of the account.
      changesAccount: fields.isPolicyHolder === undefined,
    })
    sendCode(verification)
    return context.json(show(verification), 201)
  })
  .post('/resend', async context => {
    const owner = context.get('owner')
    const fields = readFields(await readBody(context), { verificationRef: text() }, ['verificationRef'])
    const former = findVerification(fields.verificationRef, owner)
    // Taken from the former verification, because a replacement starts again at zero. The answer
    // passes it on as `refUpdated`, which tells the caller to go on with the new reference.
    const isUsedUp = former.wrongCodes >= mostWrongCodes
    // Short of the limit the count is kept: after three wrong codes a resent code leaves two more
    // tries.
    const verification = isUsedUp ? startVerification(former) : former
    // One that is already verified gets no further code, and the answer just shows its state.
    if (!verification.isVerified) sendCode(verification)
    return context.json({ ...show(verification), refUpdated: isUsedUp })
  })
  .get('/check/:reference', context =>
    context.json(show(findVerification(context.req.param('reference'), context.get('owner')))),
  )

export const phoneNumberRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .put('/', async context => {
    const { otp, verificationRef } = readFields(await readBody(context), proof, ['otp', 'verificationRef'])
    confirm(findVerification(verificationRef, context.get('owner')), otp)
    return context.json({ data: null })
  })
  // A bare number is never taken on trust here: the empty answer says that a code must prove it.
  .put('/unverified', async context => {
    const { otp, verificationRef, phoneNumber } = readFields(await readBody(context), {
      ...proof,
      phoneNumber: text(30),
    })
    // The number is parsed only to refuse an invalid one, and the result is not stored. When a
    // number is present, any code and reference in the same request are ignored.
    if (phoneNumber !== undefined) {
      readPhone(phoneNumber)
      return context.body(null, 204)
    }
    confirm(findVerification(verificationRef ?? '', context.get('owner')), otp ?? '')
    return context.json({ data: null })
  })
