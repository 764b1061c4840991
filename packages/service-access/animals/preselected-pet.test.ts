import type { Appointment } from '~/packages/constants'
import { createMockAnimal } from '../fixtures/create-mock-animal'
import { findPreselectedPet } from './preselected-pet'

const seenOn = (day?: string) => ({ booking: day ? { dateTime: `${day}T10:00:00Z` } : null }) as Appointment
const biscuit = createMockAnimal({ id: 1, appointments: [seenOn('2025-03-01')] })
const misse = createMockAnimal({ id: 2, appointments: [seenOn(), seenOn('2025-04-01')] })
const rex = createMockAnimal({ id: 3 })

test.each([
  ['chosen last', [biscuit, misse, rex], 1, 1],
  ['seen by a vet last, when the one chosen last is gone', [biscuit, misse, rex], 9, 2],
  ['added last, when none saw a vet', [rex, createMockAnimal({ id: 4 })], undefined, 4],
  ['none, without pets', [], undefined, undefined],
])('a screen opens with the pet %s', (_name, pets, storedId, id) => {
  expect(findPreselectedPet(pets, storedId)?.id).toBe(id)
})
