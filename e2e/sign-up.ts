/*
 * Opens the sign-up form from the hosted sign-in page and fills it in; openSignUp comes first, as
 * signUp waits until the link to it is gone.
 */
import { expect, type Page } from '@playwright/test'

export const openSignUp = (page: Page) => page.getByTestId('webview').contentFrame().getByTestId('SignUpLink').click()

export const signUp = async (page: Page, email: string) => {
  const hostedPage = page.getByTestId('webview').contentFrame()
  await expect(hostedPage.getByTestId('SignUpLink')).toHaveCount(0) // the page to sign in has the same fields
  await hostedPage.getByTestId('EmailInput').fill(email)
  await hostedPage.getByTestId('PasswordInput').fill('goodboy1')
  await hostedPage.getByTestId('SubmitButton').click()
}
