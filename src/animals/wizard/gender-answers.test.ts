/*
 * Checks which gender is saved for a choice and for the later answer on neutering, given what is
 * known of the pet. In these codes "x" is a spayed female and "y" a neutered male.
 */
import i18n from '~/packages/localisation'
import { getChosenGender, getGenderToSave } from './gender-answers'
import { getSelectableQuestionsProps } from './neutered-question'

beforeAll(() => i18n.changeLanguage('en_GB'))

test.each([
  ['a new pet', '', 'f', { asksMore: true }, 'f'],
  ['a spayed pet, which stays so until that is asked', 'x', 'f', { asksMore: true }, 'x'],
  ['a spayed pet that was taken for a female', 'x', 'm', { asksMore: true }, 'm'],
  ['a spayed pet of which the owner knows nothing new', 'x', 'u', { asksMore: true }, 'x'],
  ['a spayed pet that is corrected', 'x', 'u', { asksMore: true, editMode: true }, 'u'],
  ['a neutered horse, of which nobody asks that', 'y', 'm', {}, 'y'],
  ['a neutered horse that is corrected', 'y', 'm', { editMode: true }, 'm'],
])('%s: "%s" and the choice "%s" (%o) give "%s"', (_name, gender, choice, step, chosen) => {
  // For "x" and the choice "f", sexOf gives "f" as well, so with asksMore the pet keeps "x"; the
  // choice "m" differs and replaces it.
  expect(getChosenGender(choice, { gender, editMode: false, asksMore: false, ...step })).toBe(chosen)
})

test.each([
  ['f', 'f', ['x', 'f', 'u'], ['x', undefined, undefined]],
  ['x', 'x', ['x', 'f', 'u'], ['x', 'f', undefined]],
  ['m', 'm', ['y', 'm', 'u'], ['y', undefined, undefined]],
  ['y', 'y', ['y', 'm', 'u'], ['y', 'm', undefined]],
  ['u', 'u', ['y', 'm', 'u'], ['y', undefined, undefined]],
  // "Female" was chosen, but could not be saved.
  ['f', '', ['x', 'f', 'u'], ['x', 'f', 'f']],
  ['f', 'y', ['x', 'f', 'u'], ['x', 'f', 'f']],
])('a pet chosen as "%s" and saved as "%s" has the answers %s, which save %s', (chosen, saved, answers, toSave) => {
  const { options } = getSelectableQuestionsProps({ name: 'Rex', gender: chosen }, () => {})
  expect(options.map(({ value }) => value)).toEqual(answers)
  // With "f" chosen and "y" saved, the answer "u" compares "f" with sexOf("y"), which is "m": they
  // differ, so "f" is still to be saved. Undefined means there is nothing to save.
  expect(answers.map(answer => getGenderToSave(answer, chosen, saved))).toEqual(toSave)
})
