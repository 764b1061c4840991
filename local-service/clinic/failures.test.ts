/** @jest-environment node */
import { ask, createOwner } from '../test-client'

describe('failures', () => {
  const fail = (body: object) => ask('/clinic/failures', { method: 'POST', body })

  test('meet only whom they are meant for, as often as they are meant to', async () => {
    const [one, other] = await Promise.all([createOwner(), createOwner()])
    // The other owner and the other path asked next don't fit this failure, so its single time is
    // still unused when the pair of requests comes.
    await fail({ kind: '500', path: '/api/v2/user', key: one.user.email, times: 1 })
    expect(await ask('/api/v2/user', { token: other.token })).toMatchObject({ status: 200 })
    expect(await ask('/api/v2/animals', { token: one.token })).toMatchObject({ status: 200 })
    // Both requests fit a failure that has one time left, so one must get the 500 and the other
    // the real answer. Which one is open, hence the sorting.
    const answers = await Promise.all([1, 2].map(() => ask('/api/v2/user', { token: one.token })))
    expect(answers.map(({ status }) => status).sort()).toEqual([200, 500])
    const failed = answers.find(({ status }) => status === 500)
    expect(failed?.errorCode).toBe('INTERNAL_ERROR')
    expect(failed?.headers.get('Access-Control-Allow-Origin')).toBe('*')
  })

  test('last until they are ended', async () => {
    // This key names no owner, so it can fit only through the header `clinic-key`.
    await fail({ kind: 'update', key: 'this browser' })
    const update = async () =>
      (await ask('/api/v2/countries', { key: 'this browser' })).headers.get('Client-Force-Update')
    expect(await update()).toContain('"android":"https://')
    expect(await update()).toContain('"ios":"https://')
    // Ending by key leaves failures that were started under other keys alone.
    await ask('/clinic/end-failures', { method: 'POST', body: { key: 'this browser' } })
    expect(await update()).toBeNull()
  })
})
