import type { Page } from '@playwright/test'
import { shown } from './shown'

/** From a pet's profile to one of the insurers. */
export const chooseInsurer = async (page: Page, pet: string, insurer: string) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Animals').click()
  await shown(page, /^AnimalListItem-\d+$/)
    .filter({ hasText: pet })
    .click()
  await shown(page, 'EditInsurance').click()
  await shown(page, 'SelectInsuranceFlatList').getByText(insurer).click()
}
