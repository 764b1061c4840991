/*
 * Puts the card into a navigator with mock data, waits for its words, presses its button and
 * compares the params of the route that opens. The rows cover a tool never used, one whose result
 * holds, an expired one and the weight tracker.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { HealthToolRecord } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { navigationRef } from '~/packages/navigation'
import { openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore } from '~/packages/service-access/fixtures'
import { CustomHealthToolCard } from './custom-health-tool-card'

const animal = createMockAnimal({ id: 7, name: 'Bella' })
/**
 * Without an offset JavaScript reads this as local time, so the day is 1 March in whatever zone
 * the test runs.
 */
const held = { lastPerformedAt: '2026-03-01T12:00', lastResult: 'overweight' }
/**
 * The expiry has to lie before the clock's time for the card to count as expired.
 */
const expired = { ...held, expiresAt: '2026-03-02T12:00' }
const questionnaire = { animalId: 7, tool: 'body_condition' }

beforeAll(() => i18n.changeLanguage('en_GB'))

test.each([
  [
    'one that was never used asks',
    { lastPerformedAt: null, lastResult: null },
    ['Is Bella in shape?', 'Check now'],
    { ...questionnaire, lastPerformedAt: null, lastResult: null },
  ],
  [
    'one that holds opens on its result',
    held,
    ['Overweight', 'Result from 1 March 2026', 'Check again'],
    { ...questionnaire, ...held },
  ],
  ['an expired one begins afresh', expired, ['Overweight', 'Update now'], questionnaire],
  [
    'the weight tracker',
    { ...held, tool: 'weight_tracker', lastResult: '1500' },
    ['1.5 kg'],
    { animalId: 7, editMode: true, goBackOnSave: false },
  ],
] as const)('the card of a tool: %s', async (_name, record, texts, params) => {
  // The record is spread last so that a row can replace the defaults, as the weight tracker does
  // with its tool.
  const card = { tool: 'body_condition', title: '', expiresAt: null, ...record } as HealthToolRecord
  const Card = () => <CustomHealthToolCard card={card} animal={animal} />
  openScreens(
    [
      { name: 'TabNavigator', component: Card },
      ...plainScreens('QuestionnaireHealthToolScreen', 'HealthToolWeightTrackerScreen'),
    ],
    ['TabNavigator'],
    createServiceStore(),
  )
  for (const text of texts) expect(await screen.findByText(text)).toBeTruthy()
  fireEvent.click(screen.getByTestId('HealthToolCardButton'))
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toEqual(params))
})
