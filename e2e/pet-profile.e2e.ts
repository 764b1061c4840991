/*
 * Opens pets from the owner's list and checks what can be seen, corrected and deleted there.
 * openPets loads the application anew and ends at the list; openPet goes on from that list, so it
 * has to come second. The pets come from ownerHas, which the groups further down replace to try a
 * booking, a long list and two other editions. Network routes and planned failures are set before
 * the step that sends the request.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { shown } from './shown'

/**
 * Has far more filled in than Mittens, so that tests can look for known values such as the policy
 * number. The grelland group copies it and changes only the insurer.
 */
const rex = {
  name: 'Rex',
  race: 'Labrador Retriever',
  birthdate: '2020-05-01',
  gender: 'y',
  weightInGrams: 27_400,
  insurer: 'Heartland Pets',
  policyNumber: 'HP-1',
  hasActiveIntegration: false,
}

test.use({ ownerHas: { animals: [rex, { name: 'Mittens', type: 'cat' }] } })

const openPet = async (page: Page, name: string) => {
  // hasText matches a part of the text in any letter case: "Pup 1" would also find "Pup 10", and
  // the click fails when two rows match. A name passed here must therefore fit one row only.
  await shown(page, /^AnimalListItem-\d+$/)
    .filter({ hasText: name })
    .click()
  await expect(shown(page, 'AnimalOverviewScrollView')).toBeVisible()
}

const openPets = async (page: Page) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Animals').click()
  await expectAccessible(shown(page, 'AnimalListFlatList'))
}

// Playwright sets up a fixture when a test asks for it, so owner is named here though its value
// isn't used.
test('an owner corrects what is known of a pet', async ({ page, owner: _owner }) => {
  await page.goto('/')
  const tab = page.getByTestId('TabNavigationItem_Animals')
  await expect(tab).toContainText(/\d/) // self-checks that are due, and what Mittens lacks
  await tab.click()
  // Opening the tab must clear its number although tasks are still open, as the next check on the
  // list shows.
  await expect(tab).not.toContainText(/\d/)
  await expect(shown(page, 'AnimalListFlatList')).toContainText('open tasks')

  await openPet(page, 'Rex')
  await expectAccessible(shown(page, 'AnimalOverviewScrollView'))
  await shown(page, 'EditBasicInformationHeader').click()
  await expectAccessible(shown(page, 'editAnimalScreen'))
  await shown(page, 'EditAnimalName').click()
  await shown(page, 'AnimalNameInput').fill('Max')
  await page.keyboard.press('Enter')
  await expect(shown(page, 'EditAnimalName')).toContainText('Max')
  // Back on the profile the heading must carry the new name too, not only the field where it was
  // changed.
  await shown(page, 'BackBtn').click()
  await expect(page.getByRole('heading', { name: 'Max' })).toBeVisible()
})

test('what can be pressed on a profile keeps its place when the health checks come late', async ({
  page,
  owner: _owner,
}) => {
  // Delays each matching request by a second and then passes it on. It has to be in place before
  // openPets loads the page, or early requests would slip past it.
  await page.route('**/animal-health/*/tools', async request => {
    await new Promise(resolve => setTimeout(resolve, 1000))
    await request.fallback()
  })
  await openPets(page)
  await openPet(page, 'Mittens') // Home has asked for Rex's
  // Measured while the checks are still held back, and again once their header shows. The
  // comparison takes in position and size, so even a small shift fails.
  const place = await shown(page, 'CaseInformation').boundingBox()
  await expect(shown(page, 'AnimalHealthAssessmentsSectionHeader')).toBeVisible()
  expect(await shown(page, 'CaseInformation').boundingBox()).toEqual(place)
})

test('an owner corrects a policy number, also when the first try fails, and removes the insurance', async ({
  page,
  failOnce,
  owner: _owner,
}) => {
  await openPets(page)
  await openPet(page, 'Rex')
  await shown(page, 'EditInsurance').click()
  await expectAccessible(shown(page, 'InsuranceDetailsScreen'))

  await shown(page, 'EditAccountField_policyNumber').click()
  await page.getByTestId('PolicyNumberInput').fill(' HP-2 ')
  // Only one PUT is to fail, so the first press brings the alert and the second one saves. In
  // between, the field must keep what was typed, spaces included.
  await failOnce('422', 'PUT', '/api/v2/partners/policy-number')
  await page.getByTestId('SavePolicyNumberButton').click()
  await expectAccessible(page.getByRole('alert'))
  await expect(page.getByTestId('PolicyNumberInput')).toHaveValue(' HP-2 ')
  await page.getByTestId('SavePolicyNumberButton').click()
  await expect(shown(page, 'EditAccountField_policyNumber')).toContainText('HP-2')

  await shown(page, 'RemoveInsurance').click()
  await page.getByTestId('DeleteAnimalDialogButton').click()
  await expect(page.getByTestId('DeleteInsuranceDialog')).toContainText('Your insurance is now removed')
  await expect(shown(page, 'AnimalOverviewScrollView')).toBeVisible()
  await expect(shown(page, 'AnimalOverviewScrollView')).not.toContainText('Heartland')
})

test.describe('with a booking for one of two pets', () => {
  test.use({
    ownerHas: {
      animals: [rex, { name: 'Mittens', type: 'cat' }],
      appointments: [{ animal: 'Rex', startsInMinutes: 600 }],
    },
    permissions: ['camera', 'microphone', 'notifications'], // else Home asks for them before the call
  })

  test('only the other one can be deleted', async ({ page, owner: _owner }) => {
    // Goes as far as the confirmation and leaves the outcome to the caller: a refusal for Rex, who
    // has the booking, and a list without Mittens for the other.
    const deletePet = async (name: string) => {
      await openPet(page, name)
      await shown(page, 'DeleteAnimalButton').click()
      await page.getByTestId('DeleteAnimalDialogButton').click()
    }
    await openPets(page)
    await deletePet('Rex')
    const refusal = page.getByTestId('AnimalApiErrorDialog')
    await expect(refusal).toContainText('You can’t delete this pet')
    await refusal.getByRole('button').click()
    // After the refusal Rex's profile is still open, so the test has to go back to the list
    // itself; a deletion that succeeds must lead there without help.
    await shown(page, 'BackBtn').click()

    await deletePet('Mittens')
    await expect(shown(page, 'AnimalListFlatList')).toContainText('Rex')
    await expect(shown(page, 'AnimalListFlatList')).not.toContainText('Mittens')
  })
})

test.describe('with ten pets', () => {
  // The index starts at 0, so the names run from "Pup 1" to "Pup 10".
  test.use({ ownerHas: { animals: Array.from({ length: 10 }, (_, index) => ({ name: `Pup ${index + 1}` })) } })

  test('the last one and the way to another one can be reached', async ({ page, owner: _owner }) => {
    await openPets(page)
    // The button must start out of view, or the scrolling below would prove nothing.
    await expect(shown(page, 'AddAnimalButton')).not.toBeInViewport()
    // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
    await shown(page, 'AnimalListFlatList').hover()
    await page.mouse.wheel(0, 5000)
    await expect(page.getByText('Pup 10').last()).toBeInViewport()
    await expect(shown(page, 'AddAnimalButton')).toBeInViewport({ ratio: 1 })
  })
})

test.describe('wenlo', () => {
  const home = { address: '7 Elm Lane', city: 'Kingston', postalCode: 'K7L 3N6', usStateId: 'ON' }
  const animals = [{ name: 'Rex', picture: 'dog-golden' }]
  test.use({ edition: 'wenlo', locale: 'en-CA', ownerHas: { countryId: 124, phone: '+14165550100', ...home, animals } })

  test('a pet whose photo can’t be loaded has a paw in its place', async ({ page, owner: _owner }) => {
    // Set before the page loads, so that no picture arrives ahead of it.
    await page.route('**/pictures/**', photo => photo.abort())
    await openPets(page)
    await openPet(page, 'Rex')
    await expect(shown(page, 'AnimalOverviewPhoto').locator('svg')).toBeVisible()
  })
})

test.describe('grelland', () => {
  test.use({
    edition: 'grelland',
    locale: 'en-US',
    ownerHas: { countryId: 840, animals: [{ ...rex, insurer: 'Grelland' }] },
  })

  test('pets that the insurer sends can only be read', async ({ page, owner: _owner }) => {
    await openPets(page)
    await expect(page.getByTestId('AddAnimalButton')).toHaveCount(0)
    // openPet doesn't fit here: it waits for the ordinary profile, whereas this pet opens a screen
    // of its own. With a single pet the pattern needs no name.
    await shown(page, /^AnimalListItem-\d+$/).click()
    const facts = shown(page, 'PartnerAnimalOverviewScreen')
    await expectAccessible(facts)
    await expect(facts).toContainText('HP-1')
    // Counted only after the policy number is there, since an empty screen would have no buttons
    // either.
    await expect(facts.getByRole('button')).toHaveCount(0)
  })
})
