/*
 * Drives `PartnerLookupForm` through a fake service and a fake clock, from typing a postal code to
 * the screen that follows. `openForm` sets the configuration and the answers, and `retrieve` fills
 * in the form, sends it and lets the time pass.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { Config } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { PartnerLookupForm } from './partner-lookup-form'

const SYNC = 'POST /api/v2/partners/226/sync'

beforeAll(() => i18n.changeLanguage('en_GB'))

/**
 * The async variant also lets promises settle between timers, which the answers of the fake
 * service need.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

const openForm = async (answers: Answers) => {
  jest.useFakeTimers()
  // Set before the form opens. The postal code is asked for at once, the e-mail address just after
  // a search that found nothing. The id 226 has to match the one in `SYNC`.
  Object.assign(Config, {
    PARTNER_ID: '226',
    PARTNER_LOOKUP_FIELDS: '[{"postalCode":true},{"email":false}]',
  })
  const requests = fakeService({ 'GET /api/v2/user': { data: mockUser.USER }, ...answers })
  openScreens(
    [{ name: 'PartnerLookupForm', component: PartnerLookupForm }, ...plainScreens('TabNavigator')],
    ['PartnerLookupForm'],
    createServiceStore(),
  )
  await wait(100)
  return requests
}

const retrieve = async (postalCode: string) => {
  fireEvent.change(screen.getByTestId('postalCodeInput'), { target: { value: postalCode } })
  await wait(100)
  fireEvent.click(screen.getByTestId('NextButton'))
  await wait(100)
  await wait(2500)
}

const shownFields = () => screen.getAllByRole('textbox').map(({ dataset }) => dataset.testid)

test('who is not found is asked for one e-mail address more, and nothing typed is lost', async () => {
  let answer: unknown = 404
  // A function, so that `answer` is read at each request and can change from 404 to a success
  // halfway through the test.
  const requests = await openForm({ [SYNC]: () => answer })
  expect(shownFields()).toEqual(['postalCodeInput'])

  // The second round shows that another failure adds no further field and removes none.
  for (let attempt = 1; attempt <= 2; attempt++) {
    await retrieve(' 60614 ')
    fireEvent.click(screen.getByRole('button', { name: 'Try again' }))
    expect(shownFields()).toEqual(['postalCodeInput', 'emailInput'])
  }
  answer = { data: null }
  await retrieve('60615')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
  const { email, phone: mobilePhone } = mockUser.USER
  // `find` takes the first request, hence 60614 and not the later 60615. The spaces typed around
  // it are gone, and `email` and `mobilePhone` come from the signed-in user, before any field
  // asked for an e-mail address.
  expect(await requests.find(({ url }) => url.endsWith('/sync'))?.json()).toEqual({
    email,
    mobilePhone,
    postalCode: '60614',
  })
})

test('a service that fails says nothing about the policy', async () => {
  await openForm({ [SYNC]: 500 })
  await retrieve('60614')
  // A 500 is no answer about the policy, so the dialog stays closed and the typed value is still
  // there.
  expect(screen.queryByTestId('partner-lookup')).toBeNull()
  expect(screen.getByTestId<HTMLInputElement>('postalCodeInput').value).toBe('60614')
})
