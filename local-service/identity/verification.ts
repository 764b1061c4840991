/*
 * Proves phone numbers and e-mail addresses with a code of six digits. A start checks the number
 * or address, stores a verification and sends its code; a confirmation compares the code and then
 * writes the proven value into the owner's account, unless it was the address of a policy. The
 * e-mail route stands before signedIn and finds a verification by its reference alone, while the
 * routes after it also compare the owner. Asking for a code again keeps the verification, or
 * replaces it when too many wrong codes were tried.
 */
import { randomInt, randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { parsePhoneNumberFromString } from 'libphonenumber-js'
import { flag, oneOf, readBody, readFields, text } from '../fields'
import { removeMessages, sendMessage } from '../outbox'
import { findOwnerByEmail, signedIn, type SignedIn, type Owner } from '../owners'
import { notFound, Refusal } from '../refusal'
import { createTable } from '../tables'
import { isEmail } from './forms'

interface Verification {
  reference: string
  ownerId: number
  /**
   * The owner object itself, not a copy: confirm writes the proven value into it, and
   * findVerification compares it by identity.
   */
  owner: Owner
  kind: 'phoneNumber' | 'email'
  /** The number or address that is to be proven. */
  to: string
  /**
   * False for the address of a policy, which is proven without becoming the account's.
   */
  changesAccount: boolean
  /**
   * Empty until sendCode fills it, which has to follow startVerification.
   */
  code: string
  isVerified: boolean
  wrongCodes: number
}

const verifications = createTable<Verification>()

const mostWrongCodes = 5

/**
 * The fresh values stand after the spread on purpose. The resend route passes a whole former
 * verification, whose reference, code and count of wrong codes would otherwise live on in the new
 * one.
 */
const startVerification = (details: Pick<Verification, 'owner' | 'kind' | 'to' | 'changesAccount'>) => {
  const { id: ownerId } = details.owner.user
  const verification = { ...details, ownerId, reference: randomUUID(), code: '', isVerified: false, wrongCodes: 0 }
  verifications.push(verification)
  return verification
}

const sendCode = (verification: Verification) => {
  // randomInt gives 0 to 999999, so the padding keeps six digits: 4217 becomes "004217".
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  // The code is stored in the same record, so a code sent again puts the earlier one out of use.
  const { kind, to, reference } = Object.assign(verification, { code })
  if (kind === 'phoneNumber') sendMessage({ to, text: `Your code is ${code}.`, code })
  else sendMessage({ to, text: 'Confirm your email address', code, verificationRef: reference })
}

/**
 * With an owner given, somebody else's verification gets the same 404 as an unknown reference.
 * Without one, the reference alone decides.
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
 * Brings a typed number to one form, with plus and calling code: "0046701234567" loses its zeros,
 * gets a plus and comes back as "+46701234567". A number that can't be valid ends in a 422.
 */
const readPhone = (typed: string) => {
  // Some forms join the calling code and the number without a plus.
  const phone = parsePhoneNumberFromString(typed.startsWith('+') ? typed : `+${typed.replace(/^00/, '')}`)
  if (!phone?.isValid()) throw new Refusal(422, 'PHONE_NUMBER_INVALID', 'Please check the phone number.')
  return phone.number
}

/** A policy may be under an address with which somebody else has an account, such as a partner's. */
const readEmail = (typed: string, owner: Owner, isForPolicy: boolean) => {
  if (!isEmail(typed)) throw new Refusal(422, 'EMAIL_INVALID', 'Please check the email address.')
  if (isForPolicy) return typed
  const holder = findOwnerByEmail(typed)
  // Owners may name the address that they already have, so the holder is compared with the asking
  // owner.
  if (holder && holder.user.email !== owner.user.email)
    throw new Refusal(409, 'EMAIL_TAKEN', 'Another account has this email address.')
  return typed
}

/**
 * The order matters: a finished or used-up verification is refused before the code is compared,
 * and the account changes after the code was found right.
 */
const confirm = (verification: Verification, code: string) => {
  // The fifth wrong code brings the count to 5, so a sixth try gets the 409 even with the right
  // code.
  if (verification.isVerified || verification.wrongCodes >= mostWrongCodes)
    throw new Refusal(409, 'VERIFICATION_OVER', 'Please ask for a new code.')
  if (code !== verification.code) {
    verification.wrongCodes++
    throw new Refusal(422, 'CODE_WRONG', 'This code is wrong.')
  }
  verification.isVerified = true
  removeMessages(verification.reference)
  const { kind, to, changesAccount, owner } = verification
  // For a phone number changesAccount isn't looked at; for an e-mail address it decides whether
  // the account changes.
  if (kind === 'phoneNumber') Object.assign(owner.user, { phone: to, phoneVerified: true })
  else if (changesAccount) Object.assign(owner.user, { email: to, emailVerified: true })
}

const proof = { otp: text(6), verificationRef: text() }

export const confirmByEmail = (verificationRef: string, otp: string) => {
  confirm(findVerification(verificationRef), otp)
  return { data: null }
}

/** Proves that a phone number or an e-mail address belongs to the owner who names it. */
export const verificationRoutes = new Hono<SignedIn>()
  // The link in the e-mail may be opened where nobody is signed in.
  .post('/email/verify', async context => {
    const { otp, verificationRef } = readFields(await readBody(context), proof, ['otp', 'verificationRef'])
    return context.json(confirmByEmail(verificationRef, otp))
  })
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
    // With the flag it is the address of an insurance policy, not that of the account.
    const isForPolicy = fields.isPolicyHolder !== undefined
    // The reader for the address or number runs while this argument is built, so a refusal leaves
    // no verification behind and sends nothing.
    const verification = startVerification({
      owner,
      kind,
      to: kind === 'email' ? readEmail(fields.email ?? '', owner, isForPolicy) : readPhone(fields.phoneNumber ?? ''),
      changesAccount: !isForPolicy,
    })
    sendCode(verification)
    return context.json(show(verification), 201)
  })
  .post('/resend', async context => {
    const owner = context.get('owner')
    const fields = readFields(await readBody(context), { verificationRef: text() }, ['verificationRef'])
    const former = findVerification(fields.verificationRef, owner)
    const isUsedUp = former.wrongCodes >= mostWrongCodes
    // After five wrong codes a new verification starts with a count of zero and a new reference.
    // The refUpdated in the answer tells the caller to go on with that one.
    const verification = isUsedUp ? startVerification(former) : former
    // What is proven already needs no further code; the answer then just says that it is verified.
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
    if (phoneNumber !== undefined) {
      // Called for its refusal alone: an invalid number gets a 422, a valid one the 204, and
      // nothing is stored.
      readPhone(phoneNumber)
      return context.body(null, 204)
    }
    confirm(findVerification(verificationRef ?? '', context.get('owner')), otp ?? '')
    return context.json({ data: null })
  })
