import type { Page } from '@playwright/test'
import { expect, test as base } from './journey'
import { pressTwice } from './press-twice'
import { shown } from './shown'

export interface Booking {
  /** Plays the other side for this owner alone. */
  decide: (operation: string, choice?: object) => Promise<unknown>
}

export const test = base.extend<Booking>({
  // Late in the evening no times would be left today.
  timezoneId: new Date().getUTCHours() < 12 ? 'UTC' : 'Pacific/Pago_Pago',
  permissions: ['camera', 'microphone', 'notifications'],
  ownerHas: { animals: [{ name: 'Bella' }] },
  decide: ({ request, clinic, owner }, provide) =>
    provide((operation, choice) => request.post(`${clinic}/${operation}`, { data: { ...choice, key: owner.token } })),
})

/** Chooses the pet that the page of a service speaks of. */
export const choosePet = async (page: Page, name: string) => {
  await shown(page, 'ServiceDetailsScreenPetName').click()
  const sheet = page.getByTestId('SelectAnimalBottomSheetContainer')
  await sheet.getByText(name, { exact: true }).click()
  await expect(sheet).toHaveCount(0)
  await expect(shown(page, 'ServiceDetailsScreenPetName')).toContainText(name)
}

/** From a service, without its questions, to the choice of a time, by an owner who presses everything twice. */
export const openTimes = async (page: Page, decide: Booking['decide'], countryId = 826) => {
  await decide('journeys', { next: 'none' })
  await page.goto(`/services/1/${countryId}`)
  await pressTwice(page.getByTestId('ServiceDetailsScreenBookButton'))
  await page.getByTestId('CaseInformationDescription').fill('She limps.')
  await pressTwice(page.getByTestId('CaseInformationButton'))
}
