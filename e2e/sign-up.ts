import { expect, type Page } from '@playwright/test'

/** From the page to sign in, which has the same fields. */
export const signUp = async (page: Page, email: string) => {
  const hostedPage = page.getByTestId('webview').contentFrame()
  await hostedPage.getByTestId('SignUpLink').click()
  await expect(hostedPage.getByTestId('SignUpLink')).toHaveCount(0)
  await hostedPage.getByTestId('EmailInput').fill(email)
  await hostedPage.getByTestId('PasswordInput').fill('goodboy1')
  await hostedPage.getByTestId('SubmitButton').click()
}
