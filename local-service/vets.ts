import type { Vet } from './records'

export const vets: Vet[] = [
  { id: 1, firstName: 'Amara', lastName: 'Okafor', avatarUrl: '' },
  { id: 2, firstName: 'Jonas', lastName: 'Lindgren', avatarUrl: '' },
  { id: 3, firstName: 'Sofia', lastName: 'Marchetti', avatarUrl: '' },
]

export const vetName = ({ firstName, lastName }: Vet) => `${firstName} ${lastName}`
