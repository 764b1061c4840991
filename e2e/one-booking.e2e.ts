/*
 * Checks that a time held for one pet and a look at another don't get mixed up. Each test starts
 * from beforeEach, with a time for Bella that waits to be paid, and calls lookForRex to push a
 * link, press its banner and choose Rex. One test calls it before paying, the other with the
 * checkout already open.
 */
import { choosePet, openTimes, test as base } from './booking'
import { expect } from './journey'
import { shown } from './shown'

const test = base.extend<{ lookForRex: () => Promise<void> }>({
  /** A message opens a service above all that is open, and the owner looks at it for the other pet. */
  lookForRex: async ({ page, request, clinic, owner }, provide) => {
    await provide(async () => {
      const notification = { title: 'Clinic', body: 'Is Rex well?' }
      const data = { to: owner.email, notification, data: { link: 'quilmar://services/2/826' } }
      // Every look of the poll posts the message anew, until the answer counts exactly one
      // reached; the banner is pressed only after that.
      const push = async () =>
        ((await (await request.post(`${clinic}/push`, { data })).json()) as { reached: number }).reached
      await expect.poll(push).toBe(1)
      await page.getByTestId('PushBanner').click()
      await choosePet(page, 'Rex')
    })
  },
})

test.use({ ownerHas: { animals: [{ name: 'Rex' }, { name: 'Bella' }] } })

/** A time is held for Bella, and waits to be paid. */
test.beforeEach(async ({ page, decide }) => {
  await openTimes(page, decide)
  await page.getByTestId('SlotListItem-0').click()
  await expect(shown(page, 'BookedSlotDetailsContainer')).toContainText('Bella')
})

test('nobody comes back to a booking after turning to another pet', async ({ page, lookForRex }) => {
  await lookForRex()
  await page.goBack()
  await expect(shown(page, 'ServiceDetailsScreenPetName')).toContainText('Rex')
  // A count of zero also rules out details that are merely hidden in the page.
  await expect(page.getByTestId('BookedSlotDetailsContainer')).toHaveCount(0)
})

test('a payment goes on below what the owner looks at meanwhile', async ({ page, lookForRex, records }) => {
  const checkout = page.getByTestId('SingleConsultationWebView').contentFrame()
  await page.getByTestId('PayNowButton').click()
  await expect(checkout.getByTestId('PayButton')).toBeVisible()
  await lookForRex()
  await page.goBack()
  await checkout.getByTestId('PayButton').click()
  await expect(page.getByTestId('TimeBookedDialog')).toBeVisible()
  const appointments = await records<{ animal: { name: string } }>('/api/v2/appointments')
  // Comparing the whole list also catches a second appointment, or one made for Rex.
  expect(appointments.map(({ animal }) => animal.name)).toEqual(['Bella'])
})
