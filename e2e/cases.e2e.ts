/*
 * Opens the cases of an owner from links and from the tab, and reads what a vet has added to them.
 * The top-level tests share an owner whose appointment is ten hours away; the groups replace that
 * owner, because a call, a late cancellation and a prescription need other starting times or
 * editions. What the vet does goes through the vet fixture, and the page then has to show its
 * outcome.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './vet'

test.use({ ownerHas: { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: 600 }] } })

const openCases = (page: Page) => page.getByTestId('TabNavigationItem_Cases').click()

/** The dialog about a failing service, which opens by itself. */
const closeFailure = async (page: Page) => {
  await page.getByTestId('TestDialogButtonPrimary').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

test('a link opens a case, with the application closed and open', async ({ page, request, clinic, owner, records }) => {
  // The link needs the ids of a case and of its appointment, which are read from the stored
  // records. The appointment is the first event of the first case.
  const [known] = await records<{ id: number; events: { eventableId: number }[] }>('/api/v2/animal-cases')
  const link = `quilmar://appointments/${known?.events[0]?.eventableId}?caseId=${known?.id}`

  // The link is encoded because it has a query of its own: its "?" and "=" must stay part of one
  // value.
  await page.goto(`/?link=${encodeURIComponent(link)}`)
  await page.getByTestId('appointment').click()
  await expect(page.getByTestId('AppointmentCancelButton').last()).toBeVisible()

  await page.goto('/')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  // Posts the link to the owner's open application and gives the number that the answer calls
  // reached.
  const send = async () => {
    const sent = await request.post(`${clinic}/link`, { data: { link, to: owner.email } })
    return ((await sent.json()) as { reached: number }).reached
  }
  // Posts the link again until an answer says 1, so a first post that reaches nobody doesn't fail
  // the test.
  await expect.poll(send).toBe(1)
  await expect(page.getByTestId('CaseDetails')).toBeVisible()
})

test('a list and a case that fail to load are there at the next visit', async ({ page, owner: _owner }) => {
  const failure = { status: 500, json: {} }
  // Stands in for a single answer; the request at the next visit goes through to the server.
  await page.route('**/animal-cases?*', route => route.fulfill(failure), { times: 1 })
  await page.goto('/')
  await openCases(page)
  await closeFailure(page)
  await expectAccessible(page.getByTestId('ErrorMessage'))
  // Leaving the tab and returning is the next visit, and it must load the list without a press on
  // "Retry" or the like.
  await page.getByTestId('TabNavigationItem_Home').click()
  await openCases(page)

  // Digits at the very end of the address pick out a single case, so the list isn't caught by this
  // route.
  await page.route(/animal-cases\/\d+$/, route => route.fulfill(failure), { times: 1 })
  await page.getByTestId('CaseListItem').click()
  await closeFailure(page)
  await page.getByTestId('ErrorMessage').getByRole('button').click()
  await page.getByTestId('CaseListItem').click()
  await expect(page.getByTestId('CaseDetails')).toBeVisible()
})

test.describe('from a call on', () => {
  // An appointment that began a minute ago takes the place of the one in ten hours.
  test.use({ ownerHas: { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: -1 }] } })

  test('an owner reads what the vet wrote, says how the pet is, and books a follow-up', async ({ page, vet }) => {
    await page.goto('/')
    await vet('call')
    await page.getByTestId('AnswerCallButton').click()
    await vet('show-picture')
    await expect(page.getByTestId('CountDownTimer')).toBeVisible()
    await vet('hang-up')
    await page.getByRole('radio').nth(3).click()
    await page.getByRole('checkbox', { name: 'More useful advice' }).click()
    await page.getByTestId('ContinueButton').click()
    await page.getByTestId('close-button').click()
    // The journal is written before the cases are opened, so that it is there when the case is
    // loaded.
    await vet('journal', { diagnosis: 'An upset stomach.' })

    await openCases(page)
    await page.getByTestId('CaseListItem').click()
    await page.getByTestId('journal').click()
    await expect(page.getByTestId('AppointmentJournal')).toContainText('An upset stomach.')
    // Screens further back may stay in the document with a button of the same id; the last visible
    // one belongs to the screen on top.
    await page.getByTestId('BackBtn').filter({ visible: true }).last().click()

    // The check-in is added while the case is open. Going back to the list and opening the case
    // again brings up its button.
    await vet('check-in', { type: 'veterinarian' })
    await page.getByTestId('BackBtn').filter({ visible: true }).last().click()
    await page.getByTestId('CaseListItem').click()
    await page.getByTestId('CheckinButton').click()
    await page.getByTestId('CheckinAnswer-still_present').click()
    await page.getByTestId('CheckinAnswer-book_followup').click()
    await page.getByTestId('CaseInformationDescription').fill('He still doesn’t eat.')
    await page.getByTestId('CaseInformationButton').click()
    await expect(page.getByTestId('SlotList')).toBeVisible()
  })
})

test.describe('wenlo', () => {
  // 660 minutes are eleven hours, which lies just within the last twelve, so the button must be
  // disabled.
  test.use({
    edition: 'wenlo',
    ownerHas: {
      countryId: 124,
      phone: '+14165550100',
      address: '7 Elm Lane',
      city: 'Kingston',
      postalCode: 'K7L 3N6',
      usStateId: 'ON',
      animals: [{ name: 'Rex' }],
      appointments: [{ animal: 'Rex', startsInMinutes: 660 }],
    },
  })

  test('a booking can’t be cancelled in its last twelve hours', async ({ page, owner: _owner }) => {
    await page.goto('/')
    await openCases(page)
    await page.getByTestId('CaseListItem').click()
    await expect(page.getByTestId('AppointmentCancelButton')).toBeDisabled()
  })
})

test.describe('quilmarSE', () => {
  test.use({
    edition: 'quilmarSE',
    ownerHas: { countryId: 752, animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: -60 }] },
  })

  test('a new prescription says where the medicine is handed out', async ({ page, vet }) => {
    // The journal and the prescription both exist before the page is first loaded.
    await vet('journal')
    await vet('prescription', { text: 'Once a day with food.' })
    await page.goto('/')
    await openCases(page)
    await page.getByTestId('CaseListItem').click()
    await page.getByTestId('prescription').click()
    await expect(page.getByTestId('CasePrescription')).toContainText('Once a day with food.')
    await expectAccessible(page.getByTestId('CasePrescription').getByText(/personnumret/))
  })
})
