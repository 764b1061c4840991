/*
 * Tests the question screens from the outside: each journey is opened with prepared answers of the
 * service, begun with book, and then checked by what is sent or by the state of the fields and
 * buttons. Only the number rules are called directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { aChoice, aStep, book, NEXT, openJourney, press, START } from '../journey/journey-fixture'
import { modifyNumericQuestionValue, numericQuestionMatchPattern } from './numeric-question'

beforeAll(() => i18n.changeLanguage('en_GB'))

test.each([
  [true, ['0', '7', '12', '12.25']],
  [false, ['', '01', '1.', '.5', '-1', '1e3', '1 2', '1,5']],
])('is a number: %s', (isNumber, texts) => {
  // Collects the texts that were judged wrongly, so a failure shows which ones they are.
  expect(texts.filter(text => numericQuestionMatchPattern(text) !== isNumber)).toEqual([])
  expect(modifyNumericQuestionValue('3,5')).toBe('3.5')
})

/** A screen that has just come has not done all it does when it opens. */
const opened = () => act(() => Promise.resolve())

/**
 * Waits for the one request to the next step and returns the answers it carried.
 */
const sentAnswer = async ({ sentTo }: Awaited<ReturnType<typeof openJourney>>) => {
  await waitFor(async () => expect(await sentTo(NEXT)).toHaveLength(1))
  return (await sentTo(NEXT))[0]?.answers
}

test('several answers are sent in the order in which they were chosen', async () => {
  const journey = await openJourney({ [START]: aChoice('multiple_choice', 'A', 'B'), [NEXT]: aStep('number') })
  book()
  await screen.findByText('A')
  // Showing earlier answers replaces the whole selection, so a click made before that could be
  // lost.
  await opened()
  // The selection goes from A to A, B, then to B, and at last to B, A: an option ticked again goes
  // to the end.
  for (const name of ['A', 'B', 'A', 'A']) fireEvent.click(screen.getByText(name))
  await press('MultipleChoiceScreenSubmitButton')
  expect(await sentAnswer(journey)).toEqual([{ reference: 'ref-B' }, { reference: 'ref-A' }])
})

test('a welcome is answered with nothing', async () => {
  const journey = await openJourney({ [START]: aStep('welcome_screen'), [NEXT]: aStep('number') })
  book()
  await press('TriageWelcomeScreenSubmit')
  expect(await sentAnswer(journey)).toBeUndefined()
})

// Each case pairs a text with whether it may be sent. 1000 and 1001 characters lie on either side
// of the limit.
test.each([
  ['a needed text', {}, ['', false], ['x'.repeat(1000), true], ['x'.repeat(1001), false]],
  ['a text that may be left out', { required: false }, ['', true], ['x'.repeat(1001), false]],
] as [string, object, ...[string, boolean][]][])('%s', async (_name, details, ...cases) => {
  await openJourney({ [START]: aStep('long_text', details) })
  book()
  const field = await screen.findByTestId('TriageFreeTextAreaAnswer')
  await opened()
  for (const [text, isEnough] of cases) {
    fireEvent.change(field, { target: { value: text } })
    // An enabled button has no aria-disabled attribute at all, hence null and not "false".
    expect(screen.getByTestId('FreeTextAreaScreenSubmit').getAttribute('aria-disabled')).toBe(isEnough ? null : 'true')
  }
})

test.each([
  ['short_text', 'TriageFreeTextInputAnswer', 'FreeTextInputScreenSubmit'],
  ['long_text', 'TriageFreeTextAreaAnswer', 'FreeTextAreaScreenSubmit'],
  ['number', 'NumericInputScreenInput', 'NumericInputScreenSubmit'],
])('an answer that is on its way can’t be changed: %s', async (type, testID, next) => {
  // A promise that never settles keeps the answer on its way, so the locked state lasts until it
  // is checked.
  await openJourney({ [START]: aStep(type), [NEXT]: new Promise(() => {}) })
  book()
  const field = await screen.findByTestId<HTMLInputElement>(testID)
  fireEvent.change(field, { target: { value: '2' } })
  // Without this check, a field that was read-only from the start would pass too.
  expect(field.readOnly).toBe(false)
  await press(next)
  await waitFor(() => expect(field.readOnly).toBe(true))
})
