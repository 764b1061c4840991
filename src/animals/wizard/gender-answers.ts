import { AnimalAllGender } from '~/packages/service-access'

const { FEMALE, MALE, SPAYED, NEUTERED, UNKNOWN } = AnimalAllGender

/** Of a spayed or neutered pet as of any other. */
export const sexOf = (gender: string) => ({ [SPAYED]: FEMALE, [NEUTERED]: MALE })[gender] ?? gender

interface Known {
  /** The gender that the pet has. */
  gender: string
  editMode: boolean
  /** Whether it is neutered is asked next. */
  asksMore: boolean
}

/** The gender to save for a choice. A choice that says nothing new takes nothing away: not "spayed", nor the sex. */
export const getChosenGender = (choice: string, { gender, editMode, asksMore }: Known) => {
  const isSameSex = sexOf(gender) === choice && (asksMore || !editMode)
  const isNoAnswer = choice === UNKNOWN && gender !== '' && !editMode
  return isSameSex || isNoAnswer ? gender : choice
}

/**
 * The gender to save after the question whether a pet is neutered; nothing when it has that already. What was chosen a
 * moment ago counts, also when it could not be saved then.
 */
export const getGenderToSave = (answer: string, chosen: string, saved: string) => {
  if (answer === SPAYED || answer === NEUTERED) return answer
  const sex = sexOf(chosen)
  const isKept = answer === UNKNOWN ? sexOf(saved) === sex : saved === sex
  return isKept ? undefined : sex
}
