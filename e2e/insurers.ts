import type { Page } from '@playwright/test'
import { openProfile } from './profile'
import { shown } from './shown'

/** From a pet's profile to one of the insurers. */
export const chooseInsurer = async (page: Page, pet: string, insurer: string) => {
  await openProfile(page, pet)
  await shown(page, 'EditInsurance').click()
  await shown(page, 'SelectInsuranceFlatList').getByText(insurer).click()
}
