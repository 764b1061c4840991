import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { COUNTRY_DETAILS, type LanguageCode } from '~/packages/constants'
import { createServiceStore } from '../fixtures'
import { setCountry, setPreferredLanguage } from './country-slice'
import { useUserLocale } from './use-user-locale'

test.each(['sv', 'sv-SE', 'constructor'])('the language "%s", which has no texts, is ignored', async code => {
  const store = createServiceStore()
  store.dispatch(setCountry(COUNTRY_DETAILS.NO))
  store.dispatch(setPreferredLanguage(code as LanguageCode)) // by an earlier version
  const { result } = renderHook(useUserLocale, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  expect([result.current.locale, result.current.isPreferredLanguageSet()]).toEqual(['nb_NO', false])

  await act(() => result.current.setUserPreferredLanguage('da_DK'))
  await act(() => result.current.setUserPreferredLanguage(code as LanguageCode))
  expect(result.current.locale).toBe('da_DK')
})
