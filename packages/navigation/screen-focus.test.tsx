import { act, screen } from '@testing-library/react'
import { openScreens } from './fixtures'
import { navigate, navigationRef } from './root-navigation'
import { createHeader } from './headers/create-header'

const HomePage = () => <button>Add a pet</button>
const ListPage = () => null
const FormPage = () => <input autoFocus />

test.each([
  ['that has a title', 'CountryList', () => screen.getByRole('group', { name: 'Countries' })],
  ['with a field that waits for the first letter', 'EditAnimalScreen', () => screen.getByRole('textbox')],
] as const)('a screen %s gets the focus, and who comes back stands where they were', (_name, next, focused) => {
  openScreens(
    [
      { name: 'TabNavigator', component: HomePage },
      { name: 'CountryList', component: ListPage, options: createHeader({ title: 'Countries' }) },
      { name: 'EditAnimalScreen', component: FormPage },
    ],
    ['TabNavigator'],
  )
  const button = screen.getByText('Add a pet')
  button.focus()
  act(() => navigate(next as 'CountryList'))
  expect(document.activeElement).toBe(focused())
  expect(button.closest('[inert]')).toBeTruthy()
  act(() => navigationRef.goBack())
  expect(document.activeElement).toBe(button)
  expect(button.closest('[inert]')).toBeNull()
})
