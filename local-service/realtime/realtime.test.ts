/** @jest-environment node */
import { app } from '../app'
import { createOwner, listOf } from '../test-client'
import { issueCallSecret } from '../tokens'

const askToListen = async (token: string, channel: string) => {
  const body = new URLSearchParams({ socket_id: '1.2', channel_name: channel })
  const headers = { Authorization: `Bearer ${token}` }
  return (await app.request('/api/v2/broadcasting/auth', { method: 'POST', headers, body })).status
}

test('only an owner, or the phone that a call rings on, may listen', async () => {
  const [one, other] = await Promise.all([createOwner({ withPets: true }), createOwner()])
  const [pet] = await listOf('/api/v2/animals', one.token)
  const [appointment, another] = await listOf('/api/v2/appointments', one.token)
  const callSecret = await issueCallSecret(appointment!.id)

  for (const [token, channel, status] of [
    [one.token, `private-app.animal.${pet?.id}`, 200],
    [other.token, `private-app.animal.${pet?.id}`, 403],
    [callSecret, `private-app.animal.${pet?.id}`, 403],
    [one.token, `private-appointment.${appointment?.id}`, 200],
    [other.token, `private-appointment.${appointment?.id}`, 403],
    [callSecret, `private-appointment.${appointment?.id}`, 200],
    [callSecret, `private-appointment.${another?.id}`, 403],
    [one.token, 'private-everything', 403],
  ] as const)
    expect([channel, await askToListen(token, channel)]).toEqual([channel, status])
})
