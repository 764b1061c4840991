/*
 * Plays a press that the service accepts and one that it refuses, against a fake service and a
 * real store. It shows that the switch follows the stored answer and not the press itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, type Answers } from '~/packages/service-access/fixtures'
import { NotificationToggle } from './notification-toggle'

const SETTINGS = 'GET /api/v2/push-notifications/settings'
const CHANGE = 'PUT /api/v2/push-notifications/opt-out'
const saying = (pushEnabled: boolean) => ({ data: { pushEnabled, marketingPushEnabled: true } })

beforeAll(() => i18n.changeLanguage('en_GB'))

const row = () => screen.findByRole('switch', { name: /Appointment notifications/ })
/**
 * The row is looked up again on each attempt, so an element from an earlier render is not held on
 * to.
 */
const expectOn = async (isOn: boolean) =>
  waitFor(async () => expect((await row()).getAttribute('aria-checked')).toBe(String(isOn)))

test('the switch shows what the service holds; a change that it refuses is told', async () => {
  const answers: Answers = { [SETTINGS]: saying(true), [CHANGE]: saying(false) }
  fakeService(answers)
  const account = { name: 'LegalInfoHtml', component: NotificationToggle } as const
  openScreens([account, ...plainScreens('Confirm')], ['LegalInfoHtml'], createServiceStore())
  await expectOn(true)
  await act(() => Promise.resolve())
  fireEvent.click(await row())
  // Off comes from the answer to the change, which `saying(false)` fixes beforehand.
  await expectOn(false)

  // The fake service was given this same object, so the next change meets the new answer.
  answers[CHANGE] = 422
  await act(() => Promise.resolve())
  fireEvent.click(await row())
  await waitFor(() => expect(openRoutes()).toEqual(['LegalInfoHtml', 'Confirm']))
  // The switch now lies beneath the Confirm route, hence `hidden`. It still shows the false from
  // before the refused press.
  expect(screen.getByRole('switch', { hidden: true }).getAttribute('aria-checked')).toBe('false')
})
