/** @jest-environment node */
import { ask, createOwner, listOf } from '../test-client'

test('who leaves the queue a second time learns that it was done already', async () => {
  const { token } = await createOwner({ withPets: true })
  const [queued] = await listOf('/api/v2/appointments', token)
  const leave = () => ask(`/api/v2/queues/appointments/${queued?.id}`, { method: 'DELETE', token })
  expect(await leave()).toMatchObject({ status: 200 })
  expect(await leave()).toMatchObject({ status: 409, errorCode: 'APPOINTMENT_IS_CANCELLED' })
})
