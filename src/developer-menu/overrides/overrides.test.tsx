/*
 * Drives the three configuration screens through their rendered controls, with the stored
 * overrides as shared state between screen and check. Each test opens its screen on top of a plain
 * tab screen, so that a replaced route can be told from an added one. Storage is emptied after
 * each test.
 */
import { act, fireEvent, screen, within } from '@testing-library/react'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import type { ScreenName } from '~/packages/navigation'
import { remoteConfig } from '~/packages/platform/remote-config'
import { readRemoteOverrides, storage } from '~/packages/storage'
import { DeveloperMenuRoutes } from '../developer-menu-routes'

const open = async (name: ScreenName) => {
  openScreens([...plainScreens('TabNavigator'), ...DeveloperMenuRoutes], ['TabNavigator', name])
  await screen.findByTestId(name)
  // Lets promise callbacks that are still pending run inside act, so that their updates land
  // before the test goes on.
  await act(() => Promise.resolve())
}
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }))
const type = (testID: string, value: string) => fireEvent.change(screen.getByTestId(testID), { target: { value } })
/**
 * Gives the test IDs of the rows that begin with the given text, or an empty list if there are
 * none.
 */
const rows = (start: string) => screen.queryAllByTestId(new RegExp(`^${start}`)).map(row => row.dataset.testid)

// Overrides outlive a rendered screen, so one test's would show up in the next.
afterEach(() => storage.clearAll())

describe('the feature configuration', () => {
  const limit = 'appointments.cancellationLimitMinutes'
  beforeEach(() => open('DeveloperMenuCheckFeatureConfig'))

  test('a switch that is flipped twice stays marked until its override is deleted', () => {
    const flip = () => fireEvent.click(screen.getByRole('switch', { name: 'subscriptionEnabled' }))
    flip()
    // The first flip turns the switch off, so the edition's own value is on.
    expect(screen.getByRole('switch', { name: 'subscriptionEnabled', checked: false })).toBeTruthy()
    flip()
    // Back at its own value, the switch is still marked, because the override exists even though
    // it changes nothing.
    expect(screen.getByText('(overridden)')).toBeTruthy()
    // The same label occurs twice, in the card of overrides and in the row itself; the first is
    // the card's.
    fireEvent.click(screen.getAllByRole('button', { name: /Delete the override/ })[0]!)
    expect(screen.getByText('No override values')).toBeTruthy()
    expect(screen.queryByText('(overridden)')).toBeNull()
  })

  // The limit is 30 to begin with. So "30 minutes" covers a save that leaves the value as it was,
  // and "soon" one that is refused and puts the old text back.
  test.each([
    ['45 minutes', '45', null],
    ['30 minutes', '30', null],
    ['soon', '30', 'Invalid Number'],
  ])('the number "%s" is read as %s', (typed, shown, warning) => {
    type(`FeatureConfig_${limit}`, typed)
    press(`Save ${limit}`)
    expect(screen.getByTestId(`FeatureConfig_${limit}`)).toHaveProperty('value', shown)
    // The save button goes away in all three cases, since the field again matches the value.
    expect(screen.queryByRole('button', { name: `Save ${limit}` })).toBeNull()
    expect(screen.queryByRole('alertdialog')?.ariaLabel ?? null).toBe(warning)
    // The alert's dialog would otherwise still be found by the next case.
    document.querySelector('dialog')?.remove()
  })

  // Blanks alone filter nothing out, so any name will do. The second case shows that capitals
  // don't matter and that the dot is taken literally.
  test.each([
    ['  ', /./],
    ['DIALOG.', /dialog\./i],
  ])('searched for "%s"', (search, found) => {
    type('FeatureConfigSearch-textInput', search)
    const names = rows('FeatureConfig_')
    // Without this, an empty list would pass the check that follows.
    expect(names.length).toBeGreaterThan(0)
    expect(names.filter(name => !found.test(name!))).toEqual([])
  })
})

describe('the remote configuration', () => {
  const key = '__experiment_04_25_healthy_pet_question'
  beforeEach(async () => {
    // One key with the experiment prefix and one without, so that the filter has something to keep
    // and something to drop.
    await remoteConfig.setDefaults({ [key]: 'healthy_pet_question_default', minimum_age: '8' })
    await open('DeveloperMenuCheckRemoteConfig')
  })

  test('what was typed counts once it is saved, and an emptied field takes nothing back', () => {
    type(`RemoteConfig_${key}`, 'healthy_pet_question_show')
    // Typing alone reaches the draft, not the storage.
    expect(readRemoteOverrides()).toEqual({})
    press('Save all overrides')
    type(`RemoteConfig_${key}`, '')
    press('Save all overrides')
    // Saving skips the empty field, and the override from the first save stays.
    expect(readRemoteOverrides()).toEqual({ [key]: 'healthy_pet_question_show' })
  })

  test('deleting all overrides starts the view anew, where it stood', async () => {
    type(`RemoteConfig_${key}`, 'healthy_pet_question_show')
    press('Save all overrides')
    press('Delete all overrides')
    await act(() => Promise.resolve())
    expect(await screen.findByText('No override values')).toBeTruthy()
    // The draft has gone along with the old screen; otherwise the field would still show the typed
    // text.
    expect(screen.getByTestId(`RemoteConfig_${key}`)).toHaveProperty('value', '')
    // Still two routes: the screen was replaced, not stacked on itself.
    expect(openRoutes()).toEqual(['TabNavigator', 'DeveloperMenuCheckRemoteConfig'])
  })

  test('only experiments', () => {
    expect(rows('RemoteConfig_')).toHaveLength(2)
    fireEvent.click(screen.getByRole('switch', { name: 'Filter only experiments' }))
    expect(rows('RemoteConfig_')).toEqual([`RemoteConfig_${key}`])
  })
})

test('the environment: an empty value is told, and what belongs to the installation is no button', async () => {
  await open('DeveloperMenuCheckEnvConfig')
  expect(within(screen.getByTestId('ENVItem_E2E')).getByText('----- empty value -----')).toBeTruthy()
  expect(screen.getByTestId('ENVItem_E2E').role).toBe('button')
  // A fixed key gets no press handler, so its row carries no role, unlike the editable one above.
  expect(screen.getByTestId('ENVItem_APP_SCHEME').role).toBeFalsy()
})
