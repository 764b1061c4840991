/** @jest-environment node */
import { app } from '../app'
import { ask, createOwner, listOf } from '../test-client'

test('a video goes to an address of its own, counts once it has arrived, and goes with the account', async () => {
  const { token } = await createOwner({ withPets: true })
  const [appointment] = await listOf('/api/v2/appointments', token)
  const videos = `/api/v2/appointments/${appointment?.id}/videos`
  const body = { attributes: { duration: 12.5 } }
  const { id, url } = await ask(`${videos}/upload/url?mimeType=video/mp4`, { method: 'POST', token, body })
  const report = () => ask(`${videos}/${String(id)}/status`, { method: 'PUT', token, body: { success: true } })
  expect(await report()).toMatchObject({ status: 409 })

  const decide = (next: string) => ask('/clinic/uploads', { method: 'POST', body: { next, key: token } })
  await decide('refused')
  expect((await app.request(url as string, { method: 'PUT', body: 'a film' })).status).toBe(422)
  await decide('usual')

  const send = async () => (await app.request(url as string, { method: 'PUT', body: 'a film' })).status
  expect([await send(), await send()]).toEqual([200, 403])
  expect(await listOf(videos, token)).toEqual([])
  expect(await report()).toMatchObject({ status: 200 })
  expect(await listOf(videos, token)).toMatchObject([{ id, url, attributes: { duration: 12.5 } }])

  const read = async () => (await app.request(url as string)).status
  expect(await read()).toBe(200)
  for (const { id } of await listOf('/api/v2/appointments', token))
    await ask(`/api/v2/appointments/${id}/cancel`, { method: 'PUT', token, body: { reason: 'other' } })
  await ask('/api/v2/user', { method: 'DELETE', token })
  expect(await read()).toBe(404)
})
