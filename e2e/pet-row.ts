import type { Page } from '@playwright/test'

/** Home's row of pets; the header that follows the scrolling has only the chosen one. */
export const petInRow = (page: Page, name: string) =>
  page.getByTestId(/^(icon|photo|pill)PetList$/).getByRole('button', { name, exact: true })
