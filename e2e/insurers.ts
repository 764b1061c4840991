import type { Page } from '@playwright/test'

/** The screens below stay in the page. */
export const shown = (page: Page, testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true })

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
