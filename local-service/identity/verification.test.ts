/** @jest-environment node */
import { ask, createOwner } from '../test-client'

describe('a policy holder', () => {
  const start = (token: string, body: object) => ask('/api/v2/verification/start', { method: 'POST', token, body })

  // The body has the calling code 46 but no plus; readPhone adds it before parsing, or the number
  // would be refused.
  test('proves a number that a form joined without a plus', async () => {
    const { token } = await createOwner()
    const body = { verificationType: 'phoneNumber', phoneNumber: '46701234567' }
    expect(await start(token, body)).toMatchObject({ status: 201 })
  })

  // The same address is refused with 409 for the account and accepted as that of a policy. Proving
  // it must leave the account's own address alone, which the last line checks.
  test('may have the address of another account, which stays theirs', async () => {
    const [one, other] = await Promise.all([createOwner(), createOwner()])
    const body = { verificationType: 'email', email: other.user.email }
    expect(await start(one.token, body)).toMatchObject({ status: 409, errorCode: 'EMAIL_TAKEN' })
    const { verificationRef } = await start(one.token, { ...body, isPolicyHolder: true })

    const { code: otp } = ((await ask(`/clinic/messages?to=${other.user.email}`)) as unknown as { code: string }[])[0]!
    // No token goes along: the reference and the code are what this request proves itself with.
    await ask('/clinic/confirm-email', { method: 'POST', body: { verificationRef, otp } })
    expect(await ask(`/api/v2/verification/check/${String(verificationRef)}`, one)).toMatchObject({ isVerified: true })
    expect(await ask('/api/v2/user', one)).toMatchObject({ data: { email: one.user.email } })
  })
})
