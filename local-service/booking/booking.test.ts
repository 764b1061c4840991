/** @jest-environment node */
import { ask, createOwner } from '../test-client'

test('who leaves the queue a second time learns that it was done already', async () => {
  const { token, appointments } = await createOwner({ animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex' }] })
  const leave = () => ask(`/api/v2/queues/appointments/${appointments[0]?.id}`, { method: 'DELETE', token })
  expect(await leave()).toMatchObject({ status: 200 })
  expect(await leave()).toMatchObject({ status: 409, errorCode: 'APPOINTMENT_IS_CANCELLED' })
})
