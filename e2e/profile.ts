import type { Page } from '@playwright/test'
import { shown } from './shown'

/** From Home to the profile of the owner's only pet, or of the one with this name. */
export const openProfile = async (page: Page, pet = '') => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Animals').click()
  await shown(page, /^AnimalListItem-\d+$/)
    .filter({ hasText: pet })
    .click()
}
