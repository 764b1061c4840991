import { expect, test } from './journey'

test('who signs out in one tab is signed out in the other', async ({ context, page, request, clinic }) => {
  const owner = (await (await request.post(`${clinic}/owners`, { data: {} })).json()) as { token: string }
  await context.addInitScript(token => localStorage.setItem('secure:user-token', token), owner.token)
  const other = await context.newPage()
  for (const tab of [page, other]) {
    await tab.goto('/')
    await expect(tab.getByTestId('HomeScreen')).toBeVisible()
  }
  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('LogoutButton').click()
  await expect(other.getByTestId('WelcomeScreen')).toBeVisible()
})
