import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import i18n from '~/packages/localisation'
import { animalsApiReducers } from '~/packages/service-access'
import { useShopNavigation } from './use-shop-navigation'

test('a double press on the shop opens one page, a later one another', async () => {
  await i18n.changeLanguage('sv_SE') // the shop is Swedish
  jest.useFakeTimers()
  const open = jest.spyOn(window, 'open').mockReturnValue(null)
  const store = configureStore({ reducer: animalsApiReducers })
  const { navigateToShop } = renderHook(useShopNavigation, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result.current

  const press = async () => {
    navigateToShop()
    await act(() => jest.advanceTimersByTimeAsync(100))
  }
  await press()
  await press()
  expect(open).toHaveBeenCalledTimes(1)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  await press()
  expect(open).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
