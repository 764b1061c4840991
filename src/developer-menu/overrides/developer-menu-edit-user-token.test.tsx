/*
 * Walks the token screen through its whole cycle: create, refuse a blank, save, delete. It presses
 * the real controls and then checks both the storage and the state of the buttons.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, storage } from '~/packages/storage'
import { DeveloperMenuRoutes } from '../developer-menu-routes'

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const type = (value: string) => fireEvent.change(screen.getByTestId('UserTokenTextArea'), { target: { value } })
/**
 * The button tells its state through aria-disabled, so that attribute is read.
 */
const canSave = () => screen.getByTestId('SaveToken').getAttribute('aria-disabled') !== 'true'
const storedToken = () => storage.getString(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY)

afterEach(() => {
  jest.restoreAllMocks()
  storage.clearAll()
  // Alerts leave dialog elements in the document, which would otherwise carry over into a later
  // test.
  document.querySelectorAll('dialog').forEach(dialog => dialog.remove())
})

test('a token is stored without the blanks around it, once, until it is deleted', async () => {
  fakeService({ 'GET /api/v2/user': { data: mockUser.USER } })
  const routes = [...plainScreens('TabNavigator'), ...DeveloperMenuRoutes]
  openScreens(routes, ['TabNavigator', 'DeveloperMenuEditUserToken'], createServiceStore())
  await screen.findByTestId('CreateTokenOverride')
  // Lets pending promise callbacks finish inside act before the first press.
  await act(() => Promise.resolve())
  press('Create token override')
  type('  ')
  expect(canSave()).toBe(false)
  type(' other ')
  expect(canSave()).toBe(true)
  press('Save token')
  expect(storedToken()).toBe('other')
  // The draft now equals the stored token, so there is nothing left to save.
  expect(canSave()).toBe(false)

  press('Delete override token')
  expect(storedToken()).toBeUndefined()
  expect(screen.getByTestId('CreateTokenOverride')).toBeTruthy()
})
