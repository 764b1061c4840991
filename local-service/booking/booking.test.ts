/** @jest-environment node */
import { ask, createOwner } from '../test-client'

test('who leaves the queue a second time learns that it was done already', async () => {
  // The appointment is given no start, so it waits in the queue and can be left.
  const { token, appointments } = await createOwner({ animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex' }] })
  const leave = () => ask(`/api/v2/queues/appointments/${appointments[0]?.id}`, { method: 'DELETE', token })
  expect(await leave()).toMatchObject({ status: 200 })
  expect(await leave()).toMatchObject({ status: 409, errorCode: 'APPOINTMENT_IS_CANCELLED' })
})

// One appointment is followed throughout. It begins with service 1, which has no queue, and the
// answer moves it to service 5, which has one.
test('the area of concern decides whether the pet can wait in the queue', async () => {
  const { token, animals } = await createOwner({ animals: [{ name: 'Rex' }] })
  const created = `/api/v2/appointments?serviceId=1&animalId=${animals[0]?.id}`
  const { id } = (await ask(created, { method: 'POST', token })).data as { id: number }
  const join = () => ask(`/api/v2/queues/appointments/${id}`, { method: 'POST', token })
  // The refusal leaves the appointment pending; otherwise the answer below would be refused as
  // well.
  expect(await join()).toMatchObject({ status: 409, errorCode: 'SERVICE_HAS_NO_QUEUE' })

  const { questions } = await ask('/api/v2/appointments/triage/questions', { token })
  const [{ key, answers }] = questions as [{ key: string; answers: { key: string; serviceId: number }[] }]
  // Picked by its service and not by its key, so the test holds when the areas are renamed.
  const answer = answers.find(({ serviceId }) => serviceId === 5)
  const path = `/api/v2/appointments/triage/${id}/answer?question_key=${key}&answer_key=${answer?.key}`
  expect(await ask(path, { method: 'PUT', token })).toMatchObject({ status: 200 })
  // The same request as before now succeeds, and the new service shows in the response.
  expect(await join()).toMatchObject({ status: 200, data: { service: { id: 5 }, queueStatus: { unit: 'minutes' } } })
})
