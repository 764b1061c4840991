/** What an insurer finds when it is asked for the policies of an owner. */
export type Found =
  | 'one'
  | 'several'
  /** It links the pets itself, and names none or sends an empty list. */
  | 'linked'
  | 'linked-empty'
  | 'nothing'

export interface Insurer {
  id: number
  name: string
  logo: string
  /** What it must know to look for policies. Without it, it can't be asked. */
  asksFor?: string[]
  finds?: Found
  /** It links a pet by the number of its policy, which looks like this. */
  policyNumber?: RegExp
  /** It has data of the policy holder, and shares them. */
  knowsHolder?: boolean
  isHidden?: boolean
}

export const insurers: Insurer[] = [
  { id: 301, name: 'Heartwell Pet Cover', logo: 'insurer-heart' },
  { id: 302, name: 'Green Meadow Insurance', logo: 'insurer-leaf', policyNumber: /^GM-\d{6}$/ },
  {
    id: 303,
    name: 'Highland Mutual',
    logo: 'insurer-mountains',
    asksFor: ['firstName', 'lastName', 'dateOfBirth', 'postalCode'],
    finds: 'several',
    knowsHolder: true,
  },
  { id: 304, name: 'Sunnyside Pets', logo: 'insurer-sun', asksFor: ['email', 'mobilePhone'], finds: 'one' },
  { id: 305, name: 'Brolly & Paws', logo: 'insurer-umbrella', asksFor: ['email'], finds: 'linked-empty' },
  { id: 306, name: 'Pawsworth', logo: 'organisation-paw', asksFor: ['ssn'], finds: 'linked' },
  {
    id: 307,
    name: 'Best in Show Insurance',
    logo: 'organisation-rosette',
    asksFor: ['lastName', 'postalCode'],
    finds: 'nothing',
  },
  { id: 308, name: 'Saddle & Stable', logo: 'organisation-horse', asksFor: ['ssn'], finds: 'nothing' },
  // Its owners have an edition of their own.
  {
    id: 226,
    name: 'Grelland',
    logo: 'insurer-heart',
    asksFor: ['email', 'postalCode'],
    finds: 'several',
    isHidden: true,
  },
]
