/*
 * Checks that the question offers the answers that fit a pet's sex: a spayed pet, "x", gets the
 * same ones as a female, and "u" gets those of a male.
 */
import i18n from '~/packages/localisation'
import { getGenderToSave, getSelectableQuestionsProps } from './neutered-question'

beforeAll(() => i18n.changeLanguage('en_GB'))

test.each([
  ['f', ['x', 'f', 'u'], ['x', undefined, undefined]],
  ['x', ['x', 'f', 'u'], ['x', 'f', undefined]],
  ['m', ['y', 'm', 'u'], ['y', undefined, undefined]],
  ['y', ['y', 'm', 'u'], ['y', 'm', undefined]],
  ['u', ['y', 'm', 'u'], ['y', undefined, undefined]],
])('a pet of gender "%s" has the answers %s, which save %s', (gender, answers, saved) => {
  // The callback is empty because no option is selected here.
  const { options } = getSelectableQuestionsProps({ name: 'Rex', gender }, () => {})
  expect(options.map(({ value }) => value)).toEqual(answers)
  expect(answers.map(answer => getGenderToSave(answer, gender))).toEqual(saved)
})
