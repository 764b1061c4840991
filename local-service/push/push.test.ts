/** @jest-environment node */
import { email } from '../demonstration-sign-in'
import { ask } from '../test-client'
import { issueToken } from '../tokens'
import * as push from './pages'

test('a message to the demonstration owner reaches them in every market', async () => {
  const send = jest.spyOn(push, 'sendToPages')
  for (const countryId of [752, 826]) {
    const token = await issueToken(`00000000-0000-4000-8000-000000000${countryId}`)
    const body = { tokenType: 'push', token: `phone in ${countryId}` }
    await ask('/api/v2/push-notifications/token', { method: 'PUT', token, body })
  }
  await ask('/clinic/push', { method: 'POST', body: { to: email, notification: { title: 'Hello' } } })
  expect(send.mock.lastCall?.[1]?.sort()).toEqual(['phone in 752', 'phone in 826'])
})
