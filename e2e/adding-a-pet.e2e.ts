import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { pressTwice } from './press-twice'
import { shown } from './shown'

/** As impatient owners do: what has just come keeps the focus all the same. */
const answer = async (page: Page, screen: string, text: string) => {
  await expectAccessible(shown(page, screen))
  await pressTwice(shown(page, screen).getByText(text, { exact: true }))
}

const fillIn = async (page: Page, field: string, text: string) => {
  await expect(shown(page, field)).toBeFocused()
  await expectAccessible(shown(page, field))
  await page.keyboard.type(text)
  await page.keyboard.press('Enter')
}

const chooseBreed = async (page: Page, typed: string, breed: string) => {
  await shown(page, 'AnimalBreedFuzzySearchInput-textInput').pressSequentially(typed)
  await page.getByTestId('LookupResultsContainer-BreedsSearchResult').getByText(breed).click()
}

test.describe('an owner who has just signed up', () => {
  test.use({ ownerHas: { firstName: '' } })

  const addFirstPet = async (page: Page) => {
    await page.goto('/')
    await page.getByTestId('FirstNameInput').fill('Ada')
    await page.getByTestId('LastNameInput').fill('Berg')
    await page.getByTestId('ContinueButton').click()
    await page.getByTestId('PrePermissionsSkipButton').click()
    await page.getByTestId('AddPetButton').click()

    await answer(page, 'AnimalTypesScreen', 'Cat')
    await fillIn(page, 'AnimalNameInput', 'Misse')
    await shown(page, 'noButton').click()
    await expect(shown(page, 'AnimalCreatedTitle')).toHaveText('Misse is all set up')
    await expectAccessible(shown(page, 'AnimalCreatedScreen'))
    await shown(page, 'AnimalCreatedSecondaryButton').click()
  }

  test('adds the first pet in the onboarding', async ({ page, owner: _signedIn }) => {
    await addFirstPet(page)
    await expect(shown(page, 'HomeScreen')).toContainText('Misse')
    await page.getByTestId('TabNavigationItem_Animals').click()
    await expect(shown(page, 'MyAnimalsScreen')).toContainText('Misse')
  })

  test('is asked whether the first pet needs a vet, and finds ideas for a healthy one', async ({
    page,
    request,
    clinic,
    clinicKey,
    owner: _signedIn,
  }) => {
    const experiment = { __experiment_04_25_healthy_pet_question: 'healthy_pet_question_show' }
    await request.post(`${clinic}/remote-config`, { data: { ...experiment, key: clinicKey } })
    await addFirstPet(page)
    await answer(page, 'HealthyPetQuestionsScreen', "No, I'll explore around")
    const ideas = shown(page, 'HealthyPetRecommendationScreenContainer')
    await expect(ideas).toContainText('Developed by our vets')
    await expectAccessible(ideas)

    await ideas.getByText('Behaviour issues').click()
    await expect(shown(page, 'ServiceDetailsScreen')).toContainText('Misse')
    await page.getByTestId('BackBtn').filter({ visible: true }).click()
    await expect(shown(page, 'HomeScreen')).toContainText('Misse')
  })
})

test('what could not be saved of a new pet is told above the next step', async ({
  page,
  failOnce,
  owner: _signedIn,
}) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Animals').click()
  await shown(page, 'AddAnimalButton').click()
  await answer(page, 'AnimalTypesScreen', 'Dog')
  await fillIn(page, 'AnimalNameInput', 'Rex')
  await shown(page, 'noButton').click()
  await chooseBreed(page, 'lab', 'Labradoodle')

  await failOnce('500', 'PUT', '/api/v2/animals/*')
  await shown(page, 'AnimalBreedFuzzySearchContinueButton').click()
  const question = page.getByText("What is Rex's gender?")
  await expect(question).toBeVisible()
  const notice = page.getByRole('dialog')
  await expect(notice).toContainText('Server unreachable')
  await notice.getByRole('button').click()
  await expect(notice).toHaveCount(0)
  await expect(question).toBeVisible()
})

test.describe('wenlo', () => {
  const home = { address: '7 Elm Lane', city: 'Kingston', postalCode: 'K7L 3N6', usStateId: 'ON' }
  test.use({ edition: 'wenlo', locale: 'en-CA', ownerHas: { countryId: 124, phone: '+14165550100', ...home } })

  test('an owner tells all of a new dog', async ({ page, owner: _signedIn }) => {
    await page.goto('/')
    await page.getByTestId('TabNavigationItem_Animals').click()
    await shown(page, 'AddAnimalButton').click()

    await answer(page, 'AnimalTypesScreen', 'Dog')
    await fillIn(page, 'AnimalNameInput', 'Rex')
    await chooseBreed(page, 'lab', 'Labradoodle')
    await chooseBreed(page, 'poo', 'Poodle')
    await expectAccessible(shown(page, 'SelectedBreedsList'))
    await shown(page, 'AnimalBreedFuzzySearchContinueButton').click()
    await fillIn(page, 'AnimalFurColorInput', 'Brown')
    await answer(page, 'AnimalGenderScreen', 'Female')
    await answer(page, 'AnimalNeuteredScreen', 'Yes')

    await expect(shown(page, 'DobTextInput_dd')).toBeFocused()
    await page.keyboard.type('31042022')
    await page.keyboard.press('Enter')
    await expect(page.getByRole('alert')).toHaveText('Please enter a real date')
    await expectAccessible(shown(page, 'AnimalDateOfBirthScreen'))
    await shown(page, 'DobTextInput_dd').fill('3')
    await shown(page, 'DateOfBirthNextButton').click()

    await shown(page, 'AnimalWeightInput').fill('12,5')
    await expectAccessible(shown(page, 'AnimalWeightScreen'))
    await shown(page, 'AnimalWeightButton').click()
    await fillIn(page, 'AnimalFamilyVetInput', 'Riverside Vets, Ottawa')
    await expect(page.getByTestId('WellDoneDialog')).toBeVisible()
    await expect(shown(page, 'HomeScreen')).toBeVisible()

    await page.getByTestId('TabNavigationItem_Animals').click()
    await shown(page, 'MyAnimalsScreen').getByText('Rex').click()
    await shown(page, 'AnimalOverviewScrollView').getByRole('button', { name: 'Basic information' }).last().click()
    const facts = ['Rex', 'Labradoodle, Poodle', 'Female, spayed', '2022', '12.5', 'Brown', 'Riverside Vets, Ottawa']
    for (const fact of facts) await expect(shown(page, 'editAnimalScreen')).toContainText(fact)
  })
})
