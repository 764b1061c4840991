/*
 * Books a follow-up from a past case, all the way to the confirmation. The experiment is switched
 * on at the clinic before the page opens, since the same-vet button depends on it. Buttons that
 * open or complete something are pressed twice, and one dialog or one booking must still come of
 * it.
 */
import { expectAccessible } from './accessibility'
import { test } from './booking'
import { expect } from './journey'
import { pressTwice } from './press-twice'

test.use({
  ownerHas: {
    animals: [{ name: 'Bella', insurer: 'Heartland' }],
    appointments: [{ animal: 'Bella', startsInMinutes: -600 }],
  },
})

test('a follow-up is booked from a case, with the vet who knows it', async ({
  page,
  request,
  clinic,
  clinicKey,
  owner: _owner,
}) => {
  // The experiments are asked for before anybody is signed in.
  const experiments = { __experiment_05_25_follow_up_same_vet: 'follow_up_same_vet_enabled', key: clinicKey }
  await request.post(`${clinic}/remote-config`, { data: experiments })
  await page.goto('/')
  await page.getByRole('tab', { name: 'Cases' }).click()
  await page.getByTestId('CasesList').getByRole('button').click()
  await pressTwice(page.getByTestId('BookFollowUp'))
  await expectAccessible(page.getByTestId('FollowUpBookingDialog'))
  // Cancelling first shows that the dialog can be opened again from the same case.
  await page.getByTestId('CancelFollowUpButton').click()

  await page.getByTestId('BookFollowUp').click()
  await pressTwice(page.getByTestId('BookFollowUpSameVetButton'))
  await page.getByTestId('CaseInformationDescription').fill('She still limps.')
  await page.getByTestId('CaseInformationButton').click()
  await expect(page.getByRole('switch')).toBeChecked()
  await page.getByTestId('SlotListItem-0').click()
  // No vet was picked by name on the way here, so the name shows that the choice of the same vet
  // reached the booking.
  await expect(page.getByTestId('BookingDetailsScreenID')).toContainText('Amara Okafor')
  await pressTwice(page.getByTestId('CompleteBookingButton'))
  await expect(page.getByTestId('TimeBookedDialog')).toBeVisible()
})
