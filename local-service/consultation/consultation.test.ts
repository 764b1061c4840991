/** @jest-environment node */
import * as pages from '../push/pages'
import { ask, createOwner } from '../test-client'

const play = (operation: string, appointmentId: number) =>
  ask(`/clinic/${operation}`, { method: 'POST', body: { appointmentId } })

test('a call rings at its owner alone, takes only its own token, and is rated once', async () => {
  // Replaces the sending, so no push leaves the test and the message can be read from the mock.
  // The 1 stands for one page reached.
  const push = jest.spyOn(pages, 'sendToPages').mockReturnValue(1)
  const { token, appointments } = await createOwner({
    animals: [{ name: 'Rex' }],
    appointments: [
      { animal: 'Rex', startsInMinutes: 30 },
      { animal: 'Rex', startsInMinutes: 60 },
    ],
  })
  const [id, other] = appointments.map(appointment => appointment.id) as [number, number]
  await ask('/api/v2/push-notifications/token', {
    method: 'PUT',
    token,
    body: { token: 'page of Rex’s owner', tokenType: 'push' },
  })
  await play('call', id)
  // The last call's arguments are the message and the list of tokens it went to.
  const [sent, receivers] = push.mock.lastCall ?? []
  expect(receivers).toEqual(['page of Rex’s owner'])
  const { jwt = '' } = (sent as { message: { data: Record<string, string> } }).message.data

  // Reports as the phone does, with the call token in place of the sign-in token.
  const report = (appointmentId: number, callToken: string) =>
    ask(`/api/appointments/${appointmentId}/event/call`, {
      method: 'POST',
      token: callToken,
      body: { appointmentId, event: 'Answered' },
    })
  const isRatingDue = async () => {
    const { data } = await ask(`/api/v2/appointments/${id}/show-post-consultation`, { token })
    return (data as { shouldShowRatingModal: boolean }).shouldShowRatingModal
  }
  // Two refusals: the first call's token used for the other appointment, and the owner's sign-in
  // token used for the right one. Neither may count as an answer, so no rating is due afterwards.
  expect([(await report(other, jwt)).status, (await report(id, token)).status]).toEqual([401, 401])
  expect(await isRatingDue()).toBe(false)
  expect((await report(id, jwt)).status).toBe(200)
  expect(await isRatingDue()).toBe(true)
  // Once a `rate` is stored, the question must not come back.
  await ask(`/api/v2/appointments/${id}/rating`, { method: 'PUT', token, body: { rate: 4 } })
  expect(await isRatingDue()).toBe(false)
})
