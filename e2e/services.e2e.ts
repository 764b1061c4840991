import { setTimeout } from 'node:timers/promises'
import { expectAccessible } from './accessibility'
import { test as testBooking } from './booking'
import { expect, test } from './journey'

const pets = { animals: [{ name: 'Bella' }, { name: 'Tom', type: 'cat' }] }

test.describe('an owner with pets', () => {
  test.use({ ownerHas: pets })

  test('picks a service, reads its page and books it for another pet', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await expectAccessible(page.getByTestId('ServiceCardContent-veterinary'))
    await page.getByTestId('ServiceCardContent-veterinary').click()
    await page.getByTestId('ServiceDetailsScreenHowItWorks').click()
    await page.getByTestId('GotItButton').click()
    await expect(page.getByTestId('ServiceDetailsScreenPrice')).toHaveText('£28.80')
    await expectAccessible(page.getByTestId('ServiceDetailsScreen'))

    const pet = page.getByTestId('ServiceDetailsScreenPetName')
    await expect(pet).toContainText('Tom')
    await pet.click()
    await page.getByRole('radio', { name: 'Bella' }).click()
    await expect(pet).toContainText('Bella')
    await page.getByTestId('ServiceDetailsScreenBookButton').click()
    await expect(page.getByTestId('TriageWelcomeScreen')).toContainText('Bella')
  })
})

test.describe('an owner whose pet is insured', () => {
  test.use({ ownerHas: { animals: [{ name: 'Bella', insurer: 'Heartland' }] } })

  test('reads what a service costs without the insurer as soon as that is removed', async ({ page, owner: _owner }) => {
    await page.goto('/')
    const card = page.getByTestId('ServiceCardContent-veterinary')
    await expect(card).toContainText('£0')
    await card.click()
    await expect(page.getByTestId('ServiceDetailsScreenPrice')).toHaveText('£0')
    await page.getByTestId('ServiceDetailsScreenInsurance').first().click()
    await page.getByTestId('RemoveInsurance').click()
    await page.getByTestId('DeleteAnimalDialogButton').click()
    await expect(page.getByTestId('ServiceDetailsScreenPrice')).toHaveText('£28.80')
    await page.goBack()
    await expect(card).toContainText('£28.80')
  })
})

testBooking.describe('an owner from a market that the edition does not offer', () => {
  testBooking.use({ ownerHas: { countryId: 752, animals: [{ name: 'Bella' }] } })

  testBooking('reads everywhere what they are charged', async ({ page, owner: _owner, decide }) => {
    await decide('journeys', { next: 'none' })
    await page.goto('/')
    await page.getByTestId('ServiceCardContent-veterinary').filter({ hasText: 'SEK 420' }).click()
    await expect(page.getByTestId('ServiceDetailsScreenPrice')).toHaveText('SEK 420')
    await page.getByTestId('ServiceDetailsScreenBookButton').click()
    await page.getByTestId('CaseInformationDescription').fill('She limps.')
    await page.getByTestId('CaseInformationButton').click()
    await page.getByTestId('SlotListItem-0').filter({ hasText: 'SEK 420' }).click()
    await expect(page.getByTestId('BookingCostItemTotal')).toContainText('SEK 420')
  })
})

test('a link to a service opens its page after the sign-in', async ({ page, request, clinic }) => {
  const owner = { email: `linked-${Date.now()}@example.com`, password: 'goodboy1', ...pets }
  await request.post(`${clinic}/owners`, { data: owner })
  await page.goto('/?link=quilmar://services/3/826')
  await page.getByTestId('ukCountryItems').click()
  await page.getByTestId('OpenAuthenticationButton').click()
  const signInPage = page.getByTestId('webview').contentFrame()
  await signInPage.getByLabel('Email address').fill(owner.email)
  await signInPage.getByLabel('Password', { exact: true }).fill(owner.password)
  await signInPage.getByRole('button', { name: 'Sign in', exact: true }).click()
  await expect(page.getByTestId('ServiceDetailsScreenPetName')).toContainText('Tom')
  await expect(page.getByRole('heading', { name: 'Behaviourist' })).toBeVisible()
})

const inCanada = {
  ...{ countryId: 124, phone: '+14165550100', animals: [{ name: 'Rex' }] },
  ...{ address: '7 Elm Lane', city: 'Kingston', postalCode: 'K7L 3N6', usStateId: 'ON' },
}

for (const { edition, ownerHas } of [
  { edition: 'quilmar', ownerHas: pets },
  { edition: 'wenlo', ownerHas: inCanada },
] as const)
  test.describe(`late answers in ${edition}`, () => {
    test.use({ edition, ownerHas, permissions: ['camera', 'microphone', 'notifications'] })

    test('move no button of the page of a service', async ({ page, owner: _owner }) => {
      await page.addInitScript(() => {
        const heights: Record<string, number[]> = {}
        Object.assign(window, { heights })
        setInterval(() => {
          for (const button of document.querySelectorAll('[data-testid=ServiceDetailsScreen] button')) {
            const { y, height } = button.getBoundingClientRect()
            const known = (heights[button.getAttribute('data-testid') ?? ''] ??= [])
            if (height && !known.includes(y)) known.push(y)
          }
        }, 50)
      })
      await page.route('**/api/**', async route => {
        await setTimeout(300)
        await route.continue()
      })
      const expectStill = async () => {
        await expect(page.getByTestId('ServiceDetailsScreenPrice')).toBeVisible()
        await expect(page.getByTestId('ServiceDetailsScreenBookButton')).toBeEnabled()
        const heights = await page.evaluate(() => (window as unknown as { heights: Record<string, number[]> }).heights)
        expect(Object.keys(heights)).toContain('ServiceDetailsScreenHowItWorks')
        expect(Object.entries(heights).filter(([, { length }]) => length > 1)).toEqual([])
      }

      await page.goto('/')
      await page.getByTestId('ServiceCardContent-veterinary').click()
      await expectStill()
      await page.goto(`/services/1/${edition === 'wenlo' ? 124 : 826}`)
      await expectStill()
    })
  })
