import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { COUNTRY_DETAILS, type LanguageCode } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { navigationRef } from '~/packages/navigation'
import { openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { getPreferredLanguage, setCountry, setPreferredLanguage } from '~/packages/service-access'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { idsApiMiddleware, idsApiReducer } from '../../api/ids-api'
import { membershipApi } from '../memberships/membership-api'
import { LanguageSelector } from './language-selector'
import { LanguageSelectorBottomSheet } from './language-selector-bottom-sheet'

const languages: LanguageCode[] = ['nb_NO', 'da_DK', 'en_GB']

const createStore = () => {
  const store = createServiceStore(idsApiReducer, [idsApiMiddleware])
  store.dispatch(setCountry(COUNTRY_DETAILS.NO))
  store.dispatch(setPreferredLanguage('en_GB'))
  return store
}

const openSheet = (store: ReturnType<typeof createStore>) => {
  const params = { initialRouteName: 'LanguageSelectorBottomSheet', languages, selectedLanguage: 'en_GB' } as const
  openScreens(
    [{ name: 'BottomSheet', component: LanguageSelectorBottomSheet }],
    [{ name: 'BottomSheet', params }],
    store,
  )
}

beforeAll(() => i18n.changeLanguage('en_GB'))

test('languages that could not be loaded are asked for again with a press', async () => {
  fakeService({ '*': languages })
  const Row = () => <LanguageSelector languages={[]} />
  openScreens(
    [{ name: 'EditAccountScreen', component: Row }, ...plainScreens('BottomSheet')],
    ['EditAccountScreen'],
    createStore(),
  )
  fireEvent.click(await screen.findByTestId('LanguageSelector'))
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'BottomSheet',
      params: { initialRouteName: 'LanguageSelectorBottomSheet', languages, selectedLanguage: 'en_GB' },
    }),
  )
})

test.each([
  ['is shown once the identity service knows it', { language: 'nb_NO' }, 'nb_NO'],
  ['that it refuses changes nothing', 422, 'en_GB'],
])('a chosen language %s', async (_name, answer, shown) => {
  const requests = fakeService({ '*': answer })
  const store = createStore()
  openSheet(store)
  fireEvent.click(await screen.findByTestId('PreferredLanguageItem_nb_NO'))
  await screen.findByTestId('LanguageSelectorBottomSheetLoadingState')
  await screen.findByTestId('LanguageSelectorBottomSheetList')
  await act(() => Promise.resolve())
  expect(await requests[0]!.json()).toEqual({ language: 'nb_NO' })
  expect(i18n.language).toBe(shown)
  expect(getPreferredLanguage(store.getState())).toBe(shown)
  expect(screen.queryByText('Server unreachable') !== null).toBe(shown === 'en_GB')
  await act(() => i18n.changeLanguage('en_GB'))
})

test('what the service has said is asked for again in the new language', async () => {
  const requests = fakeService({ '*': { data: [] } })
  const { changeLanguage } = i18n
  jest.spyOn(i18n, 'changeLanguage').mockImplementationOnce(async code => {
    await new Promise(resolve => setTimeout(resolve, 50)) // the texts come over a network
    return changeLanguage(code)
  })
  const store = createStore()
  await act(() => store.dispatch(membershipApi.endpoints.fetchMemberships.initiate()))
  openSheet(store)
  fireEvent.click(await screen.findByTestId('PreferredLanguageItem_da_DK'))
  const languagesOfLists = () =>
    requests.filter(({ url }) => url.includes('/membership')).map(({ headers }) => headers.get('Accept-Language'))
  await waitFor(() => expect(languagesOfLists()).toEqual(['en_GB', 'da_DK']))
  await act(() => i18n.changeLanguage('en_GB'))
})
