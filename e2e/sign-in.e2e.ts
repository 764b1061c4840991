/*
 * Takes owners through signing in on a page hosted in a frame and checks what comes of a wrong
 * password, an expired token, a failed load and a change of owner. Accounts are made by request at
 * the service before the browser needs them; chooseMarket then leads to the welcome screen, from
 * which the form is opened and filled in. The token in localStorage is the state that a reload
 * starts from. The groups at the end run in other editions, where chooseMarket has no part.
 */
import type { APIRequestContext, Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { untilQuiet } from './network'

// Who has allowed them is not asked about push messages on the way.
test.use({ permissions: ['notifications'] })

const password = 'goodboy1'

/** An owner whom the service has known for long. */
const createOwner = async (request: APIRequestContext, clinic: string, details: object = {}) => {
  // Details come after the password and could replace it; without that, the account gets the same
  // constant that typeIntoHostedPage fills in by default.
  const answer = await request.post(`${clinic}/owners`, { data: { password, ...details } })
  return (await answer.json()) as { token: string; user: { email: string } }
}

const chooseMarket = async (page: Page) => {
  await page.goto('/')
  await page.getByTestId('ukCountryItems').click()
}

/**
 * The frame's fields can't be found from the page itself. A locator looks anew at each use, so
 * this also holds after the frame was loaded again.
 */
const hostedPage = (page: Page) => page.getByTestId('webview').contentFrame()

const typeIntoHostedPage = async (page: Page, email: string, typedPassword = password) => {
  await hostedPage(page).getByTestId('EmailInput').fill(email)
  await hostedPage(page).getByTestId('PasswordInput').fill(typedPassword)
  await hostedPage(page).getByTestId('SubmitButton').click()
}

/** From the welcome screen to the tabs, without the offers on the way. */
const signIn = async (page: Page, email: string) => {
  await page.getByTestId('OpenAuthenticationButton').click()
  await typeIntoHostedPage(page, email)
  await page.getByTestId('EnableBiometricsScreenSkipButton').click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
}

/**
 * A page gets no storage event for what it writes itself, so callers reload to have the
 * application start from the new token.
 */
const replaceToken = (page: Page, token: string) =>
  page.evaluate(value => localStorage.setItem('secure:user-token', value), token)

test('a wrong password can be put right; the owner then stays signed in', async ({ page, request, clinic }) => {
  const { user } = await createOwner(request, clinic)
  await chooseMarket(page)
  await page.getByTestId('OpenAuthenticationButton').click()
  await typeIntoHostedPage(page, user.email, 'badboy12')
  await expectAccessible(hostedPage(page).getByRole('alert'))
  await typeIntoHostedPage(page, user.email)
  await page.getByTestId('EnableBiometricsScreenSkipButton').click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()

  await page.reload()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('when the token has expired, the device signs the owner in again; without it they start afresh', async ({
  page,
  request,
  clinic,
}) => {
  // The second owner lends nothing but a token that has run out at once; the device signs in the
  // first.
  const [{ user }, expired] = await Promise.all([
    createOwner(request, clinic),
    createOwner(request, clinic, { expiresInSeconds: 0 }),
  ])
  await chooseMarket(page)
  await page.getByTestId('OpenAuthenticationButton').click()
  await typeIntoHostedPage(page, user.email)
  // Signing in again by the device needs this consent, which signIn would skip.
  await page.getByTestId('EnableBiometricsScreenAllowButton').click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()

  await replaceToken(page, expired.token)
  await page.reload()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()

  // The device has just signed the owner in again, so the expired token has to be put back before
  // cancelling can be tried.
  await replaceToken(page, expired.token)
  await page.reload()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible()
})

test('a sign-in page that could not be loaded can be asked for again', async ({ page, clinic }) => {
  await chooseMarket(page)
  // The host keeps its port, which hostname would drop; the pattern then covers the paths of the
  // service there.
  const service = new URL(clinic).host
  await untilQuiet(page) // what is on its way is told of in a dialog
  await page.route(`http://${service}/**`, route => route.abort())
  await page.getByTestId('OpenAuthenticationButton').click()
  await expectAccessible(page.getByTestId('AuthenticationScreenRetry'))

  // Taken off by the same pattern, before the retry, which would otherwise be aborted like the
  // first load.
  await page.unroute(`http://${service}/**`)
  await page.getByTestId('AuthenticationScreenRetry').click()
  await expect(hostedPage(page).getByTestId('EmailInput')).toBeVisible()
})

test('after a sign-out the next owner meets nothing of the last one', async ({ page, request, clinic }) => {
  const [first, second] = await Promise.all([
    createOwner(request, clinic, {
      animals: [{ name: 'Rex' }],
      appointments: [{ animal: 'Rex', serviceId: 5 }],
      cards: [{ title: 'For this owner alone', extras: { 'feed-type': 'vet-tips' } }],
    }),
    createOwner(request, clinic, { animals: [{ name: 'Tom' }] }),
  ])
  await chooseMarket(page)
  await signIn(page, first.user.email)
  await expect(page.getByTestId('OpenCaseAnimal')).toBeVisible()
  await expect(page.getByTestId('VetTipCard')).toBeVisible()
  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('LogoutButton').click()
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible()

  // Listening begins after the sign-out. Requests without the header add undefined, which is
  // deleted in the end: undefined and the second token leave 1, while a leftover first token would
  // make it 2.
  const senders = new Set<string | undefined>()
  page.on('request', sent => senders.add(sent.headers().authorization))
  await signIn(page, second.user.email)
  // Waits for content first, as a count of 0 would also hold on a Home that is still empty.
  await expect(page.getByTestId('ServiceCardListContainer')).toBeVisible()
  await expect(page.getByTestId('OpenCaseAnimal')).toHaveCount(0)
  await expect(page.getByTestId('VetTipCard')).toHaveCount(0)
  senders.delete(undefined)
  expect(senders.size).toBe(1)
})

test.describe('quilmarSE', () => {
  test.use({ edition: 'quilmarSE', locale: 'sv-SE' })

  test('BankID leads a new owner from the first screen to the tabs, also after a refusal', async ({ page }) => {
    // The last ten of thirteen digits in milliseconds: 1700000123456 gives 0000123456 and so
    // 190000123456. They repeat after 10^10 milliseconds, about 115 days.
    const personalNumber = `19${String(Date.now()).slice(-10)}` // of somebody whom the service doesn't know yet
    const identifyOneself = async (answer: 'Refuse' | 'Confirm') => {
      await hostedPage(page).getByTestId('PersonalNumberInput').fill(personalNumber)
      await hostedPage(page).getByTestId('BankIdButton').click()
      await hostedPage(page).getByTestId(`BankId${answer}`).click()
    }
    await page.goto('/')
    await expectAccessible(page.getByTestId('JoinUsButton'))
    await page.getByTestId('JoinUsButton').click()
    await identifyOneself('Refuse')
    await hostedPage(page).getByRole('link', { name: 'Försök igen' }).click()
    await identifyOneself('Confirm')

    await expectAccessible(page.getByTestId('FirstNameInput'))
    await page.getByTestId('FirstNameInput').fill('Åsa')
    await page.getByTestId('LastNameInput').fill('Öberg')
    await page.getByTestId('ContinueButton').click()
    await expectAccessible(page.getByTestId('PrePermissionsAllowButton'))
    await page.getByTestId('PrePermissionsAllowButton').click()
    await expectAccessible(page.getByTestId('SkipButton'))
    await page.getByTestId('SkipButton').click()
    await expectAccessible(page.getByTestId('HomeScreen'))
  })
})

test.describe('grelland', () => {
  test.use({ edition: 'grelland', locale: 'en-US' })

  test('an owner whose pet is insured there gets straight to the tabs', async ({ page, request, clinic }) => {
    const animals = [{ name: 'Rex', insurer: 'Grelland' }]
    const { user } = await createOwner(request, clinic, { countryId: 840, animals })
    await page.goto('/')
    // signIn won't do here: it would wait for the biometrics offer, which doesn't come on this way
    // to the tabs.
    await page.getByTestId('OpenAuthenticationButton').click()
    await typeIntoHostedPage(page, user.email)
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
  })
})
