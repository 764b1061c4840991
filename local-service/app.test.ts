/** @jest-environment node */
import { generateKeyPairSync, sign } from 'node:crypto'
import { app } from './app'

interface Answer {
  status: number
  headers: Headers
  [field: string]: unknown
}

interface Settings {
  method?: string
  token?: string
  key?: string
  body?: object
}

const ask = async (path: string, { method, token = '', key = '', body }: Settings = {}): Promise<Answer> => {
  const headers = { Authorization: `Bearer ${token}`, 'clinic-key': key }
  const answer = await app.request(path, { method, headers, body: body && JSON.stringify(body) })
  const text = await answer.text()
  return { ...(text ? (JSON.parse(text) as object) : {}), status: answer.status, headers: answer.headers }
}

const createOwner = async (details: object = {}) => {
  const { token, user } = await ask('/clinic/owners', { method: 'POST', body: details })
  return { token, user } as { token: string; user: { id: number; uuid: string; email: string } }
}

const listOf = async (path: string, token: string) =>
  (await ask(path, { token })).data as { id: number; journal?: { id: number } }[]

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

describe('one owner’s data', () => {
  test('is never for another', async () => {
    const [one, other] = await Promise.all([createOwner({ withPets: true }), createOwner()])
    const [pet] = await listOf('/api/v2/animals', one.token)
    const appointments = await listOf('/api/v2/appointments?perPage=50', one.token)
    const [queued] = appointments
    const journal = appointments.find(appointment => appointment.journal)?.journal

    for (const [method, path] of [
      ['GET', `/api/v2/animals/${pet?.id}`],
      ['PUT', `/api/v2/animals/${pet?.id}?name=Mine`],
      ['DELETE', `/api/v2/animals/${pet?.id}`],
      ['POST', `/api/v2/appointments?serviceId=1&animalId=${pet?.id}`],
      ['GET', `/api/v2/appointments/${queued?.id}`],
      ['DELETE', `/api/v2/queues/appointments/${queued?.id}`],
      ['GET', `/api/v2/journals/${journal?.id}`],
      ['GET', `/api/v2/journals/${journal?.id}/download`],
    ] as const) {
      const { status } = await ask(path, { method, token: other.token })
      expect([path, status]).toEqual([path, path.includes('animal') ? 403 : 404])
    }
    expect(await listOf('/api/v2/animals', other.token)).toEqual([])
    expect(await listOf('/api/v2/appointments', other.token)).toEqual([])
  })

  test('goes with the account, but for what others booked for a shared pet', async () => {
    const [one, other] = await Promise.all([createOwner({ animals: [{ name: 'Rex' }] }), createOwner()])
    const [pet] = await listOf('/api/v2/animals', one.token)
    const invite = async () => {
      const { data } = await ask(`/api/v2/animals/${pet?.id}/shared/invite`, { token: one.token })
      return `/api/v2/animals/shared/invite/${(data as { uuid: string }).uuid}`
    }
    await ask(`${await invite()}/accept`, { method: 'POST', token: other.token })
    const appointment = `/api/v2/appointments?serviceId=1&animalId=${pet?.id}`
    const { data } = await ask(appointment, { method: 'POST', token: other.token })
    const openInvitation = await invite()
    expect(await ask(openInvitation, { token: other.token })).toMatchObject({ status: 200 })

    await ask('/api/v2/user', { method: 'DELETE', token: one.token })
    expect(await ask(openInvitation, { token: other.token })).toMatchObject({ status: 404 })
    expect(await listOf('/api/v2/animals', other.token)).toEqual([])
    const booked = await ask(`/api/v2/appointments/${(data as { id: number }).id}`, { token: other.token })
    expect(booked).toMatchObject({ data: { animal: { name: 'Rex' } } })
  })

  test('comes in pages that neither repeat nor miss an appointment', async () => {
    const { token } = await createOwner({ withPets: true })
    const ids: number[] = []
    let cursor: unknown = ''
    do {
      const page = await ask(`/api/v2/appointments?perPage=4&cursor=${String(cursor)}`, { token })
      ids.push(...(page.data as { id: number }[]).map(({ id }) => id))
      cursor = page.cursor
    } while (cursor)
    expect(ids).toEqual((await listOf('/api/v2/appointments?perPage=50', token)).map(({ id }) => id))
    expect(ids).toHaveLength(12)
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

describe('failures', () => {
  const fail = (body: object) => ask('/clinic/failures', { method: 'POST', body })

  test('meet only whom they are meant for, as often as they are meant to', async () => {
    const [one, other] = await Promise.all([createOwner(), createOwner()])
    await fail({ kind: '500', path: '/api/v2/user', key: one.user.email, times: 1 })
    expect(await ask('/api/v2/user', { token: other.token })).toMatchObject({ status: 200 })
    expect(await ask('/api/v2/animals', { token: one.token })).toMatchObject({ status: 200 })
    const answers = await Promise.all([1, 2].map(() => ask('/api/v2/user', { token: one.token })))
    expect(answers.map(({ status }) => status).sort()).toEqual([200, 500])
    const failed = answers.find(({ status }) => status === 500)
    expect(failed?.errorCode).toBe('INTERNAL_ERROR')
    expect(failed?.headers.get('Access-Control-Allow-Origin')).toBe('*')
  })

  test('last until they are ended', async () => {
    await fail({ kind: 'update', key: 'this browser' })
    const update = async () =>
      (await ask('/api/v2/countries', { key: 'this browser' })).headers.get('Client-Force-Update')
    expect(await update()).toContain('"android":"https://')
    expect(await update()).toContain('"ios":"https://')
    await app.request('/clinic/failures?key=this%20browser', { method: 'DELETE' })
    expect(await update()).toBeNull()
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
