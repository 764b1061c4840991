/** @jest-environment node */
import { ask, createOwner, listOf } from './test-client'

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
