import type { Animal } from './animal'

/** Some records carry the text "null" for a missing number. */
export const getPolicyNumber = ({ insurance }: Pick<Animal, 'insurance'>) => {
  const number = insurance?.policyNumber
  return number && number !== 'null' ? number : ''
}
