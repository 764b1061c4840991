/*
 * Opens the referral screen with a given clinic, or with none, and checks which rows it shows and
 * which links they open. Both ways out of the application are replaced by functions that write the
 * link to one shared list, so the order of presses can be compared as a whole. Requests are caught
 * as well, to see that the event is marked.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { ClinicReferralScreen } from './clinic-referral-screen'

/**
 * Jest lifts the mocks below above the imports, and lets their factories use an outer variable if
 * its name begins with "mock".
 */
const mockOpened: string[] = []
jest.mock('~/packages/platform/links', () => ({
  openOutside: (link: string) => Promise.resolve(mockOpened.push(link) > 0),
}))
jest.mock('~/packages/platform/in-app-browser', () => ({
  isInAppBrowserAvailable: () => Promise.resolve(true),
  openInAppBrowser: (link: string) => Promise.resolve(void mockOpened.push(link)),
}))

const clinic = { name: 'Elm Street', address: 'Elm Street 12, Malmö', phone: '+46 40 12 34' }

const openReferral = (referral: { clinic?: object }) => {
  const requests = fakeService({ '*': {} })
  openScreens(
    [{ name: 'AnimalCaseClinicReferralScreen', component: ClinicReferralScreen }],
    [{ name: 'AnimalCaseClinicReferralScreen', params: { eventId: 7, ...referral } as { eventId: number } }],
    createServiceStore(),
  )
  return requests
}

beforeAll(() => i18n.changeLanguage('en_GB'))
// Emptied in place, because the mocks hold on to this very array.
beforeEach(() => mockOpened.splice(0))

test('a clinic is found, called, written to and visited', async () => {
  openReferral({ clinic: { ...clinic, email: 'hello@elm.example', homepage: 'www.elm.example' } })
  for (const row of ['Address', 'Phone', 'Email', 'Website']) {
    // Links open asynchronously. Waiting for one more entry after each press keeps the list in the
    // order of the rows.
    const before = mockOpened.length
    fireEvent.click(screen.getByTestId(`ClinicReferral${row}`))
    await waitFor(() => expect(mockOpened).toHaveLength(before + 1))
  }
  expect(mockOpened).toEqual([
    'geo:0,0?q=Elm%20Street%2012%2C%20Malm%C3%B6',
    'tel:+46 40 12 34',
    'mailto:hello@elm.example',
    'https://www.elm.example',
  ])
})

test('what a clinic does not have is left out', () => {
  openReferral({ clinic })
  expect(screen.getByTestId('ClinicReferralPhone')).toBeTruthy()
  expect(screen.queryByTestId('ClinicReferralEmail')).toBeNull()
  expect(screen.queryByTestId('ClinicReferralWebsite')).toBeNull()
})

test('a referral without a clinic says so, and counts as read too', async () => {
  const requests = openReferral({})
  expect(screen.getByText(/Couldn't load clinic details/)).toBeTruthy()
  await waitFor(() => expect(requests[0]?.url).toMatch(/events\/7\/interacted$/))
})
