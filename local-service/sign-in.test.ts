/** @jest-environment node */
import { generateKeyPairSync, sign } from 'node:crypto'
import { app } from './app'
import { ask, createOwner } from './test-client'

describe('tokens', () => {
  test.each([
    ['none', () => ''],
    ['an expired one', async () => (await createOwner({ expiresInSeconds: 0 })).token],
    ['one whose claims were changed', async () => (await createOwner()).token.replace(/\.(\w{20})/, '.$1A')],
    [
      'that of a deleted account',
      async () => {
        const { token } = await createOwner()
        await ask('/api/v2/user', { method: 'DELETE', token })
        return token
      },
    ],
  ])('%s signs nobody in', async (_name, getToken) => {
    expect(await ask('/api/v2/user', { token: await getToken() })).toMatchObject({
      status: 401,
      errorCode: 'UNAUTHENTICATED',
    })
  })
})

describe('phone codes', () => {
  const start = async () => {
    const { token } = await createOwner()
    const phoneNumber = `+447400${String(Math.random()).slice(2, 8)}`
    const body = { verificationType: 'phoneNumber', phoneNumber }
    const { verificationRef } = await ask('/api/v2/verification/start', { method: 'POST', token, body })
    const confirm = (otp: string, reference = verificationRef) =>
      ask('/api/v2/user/phone-number', { method: 'PUT', token, body: { otp, verificationRef: reference } })
    const readCode = async () => {
      const answer = await app.request(`/clinic/messages?to=${encodeURIComponent(phoneNumber)}`)
      return ((await answer.json()) as { code: string }[])[0]!.code
    }
    return { token, phoneNumber, verificationRef, confirm, readCode }
  }

  test('the right one stores the number', async () => {
    const { token, phoneNumber, confirm, readCode } = await start()
    expect(await confirm('wrong')).toMatchObject({ status: 422, errorCode: 'CODE_WRONG' })
    expect(await ask('/api/v2/user', { token })).toMatchObject({ data: { phone: '', phoneVerified: false } })
    expect(await confirm(await readCode())).toMatchObject({ status: 200 })
    expect(await ask('/api/v2/user', { token })).toMatchObject({ data: { phone: phoneNumber, phoneVerified: true } })
  })

  test('guessing ends after five tries, until a new code was sent', async () => {
    const { token, verificationRef, confirm, readCode } = await start()
    for (let guess = 0; guess < 5; guess++) await confirm('wrong')
    expect(await confirm(await readCode())).toMatchObject({ status: 409 })

    const resent = await ask('/api/v2/verification/resend', { method: 'POST', token, body: { verificationRef } })
    expect(resent).toMatchObject({ refUpdated: true, isActive: true })
    expect(await confirm(await readCode(), resent.verificationRef)).toMatchObject({ status: 200 })
  })
})

test.each(['der', 'ieee-p1363'] as const)('a device signs its owner in, and nobody else (%s)', async dsaEncoding => {
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' })
  const [one, other] = await Promise.all([createOwner(), createOwner()])
  const logIn = (userId: string) => {
    const signature = sign('sha256', Buffer.from(userId), { key: privateKey, dsaEncoding }).toString('base64')
    return ask('/identity/biometric-auth/login', { method: 'POST', body: { userId, signature, source: 'app.qm' } })
  }
  const body = { publicKey: publicKey.export({ type: 'spki', format: 'der' }).toString('base64') }
  expect(await ask('/identity/biometric-auth', { method: 'PUT', token: one.token, body })).toMatchObject({
    status: 200,
  })

  const { quilmarToken } = await logIn(one.user.uuid)
  expect(await ask('/api/v2/user', { token: quilmarToken as string })).toMatchObject({ data: { id: one.user.id } })
  expect(await logIn(other.user.uuid)).toMatchObject({ status: 401 })
})

test('the sign-in page hands out a token for the right password alone', async () => {
  const { user } = await createOwner({ password: 'correct horse' })
  const signIn = async (password: string) => {
    const body = new URLSearchParams({ email: user.email.toUpperCase(), password })
    const page = await app.request('/sign-in/en_GB/u/login?source=app.quilmar&market=826', { method: 'POST', body })
    return (await page.text()).match(/token&quot;:&quot;([^&]+)/)?.[1]
  }
  expect(await signIn('wrong horse')).toBeUndefined()
  const token = await signIn('correct horse')
  expect(await ask('/api/v2/user', { token })).toMatchObject({ data: { id: user.id } })
})

test('the pages of the sandbox lead to one another', async () => {
  const page = await (await app.request('/sandbox/sign-in/en_GB/?market=826')).text()
  const links = [...page.matchAll(/(?:href|action)="(\/[^"]*)"/g)].map(([, link]) => link)
  expect(links).toContain('/sandbox/sign-in/en_GB/u/signup?market=826')
  expect(links.filter(link => !link?.startsWith('/sandbox/'))).toEqual([])
})
