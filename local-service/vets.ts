import type { Vet } from './records'

export const vets: Vet[] = [
  { id: 1, firstName: 'Amara', lastName: 'Okafor', picture: 'vet-amara' },
  { id: 2, firstName: 'Jonas', lastName: 'Lindgren', picture: 'vet-jonas' },
  { id: 3, firstName: 'Sofia', lastName: 'Marchetti', picture: 'vet-sofia' },
]

export const vetName = ({ firstName, lastName }: Vet) => `${firstName} ${lastName}`
