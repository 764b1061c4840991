import type { AnimalCase, CaseEvent } from './case'

export const anEvent = (id: number, type: string, parts: Partial<CaseEvent> = {}): CaseEvent => ({
  id,
  type,
  createdAt: '2026-03-12T12:00:00.000000Z',
  eventableId: id + 100,
  ...parts,
})

export const aCase = (parts: Partial<AnimalCase> = {}): AnimalCase => ({
  id: 5,
  displayName: 'Itchy ears',
  status: 'open',
  animalName: 'Bella',
  animal: { id: 7, name: 'Bella', animalType: { id: 1, key: 'dog', name: 'Dog' } },
  firstService: { id: 1, name: 'Veterinarian', key: 'veterinary' },
  createdAt: '2026-03-12T12:00:00.000000Z',
  events: [],
  ...parts,
})
