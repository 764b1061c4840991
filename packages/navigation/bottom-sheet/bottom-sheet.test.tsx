import { useRoute } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { connectFeatures } from '../feature-connections'
import { openRoutes, openScreens, plainScreens } from '../fixtures'
import { navigate } from '../root-navigation'
import { BottomSheetComponent } from './bottom-sheet-component'
import { useBottomSheet } from './bottom-sheet-context'

/** The test's DOM has no sizes, and without them a sheet never rises. */
const giveSizes = () => {
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(844)
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(390)
  globalThis.ResizeObserver = class {
    constructor(private readonly tell: ResizeObserverCallback) {}
    observe = (target: Element) =>
      this.tell([{ target, contentRect: { width: 390, height: 844 } } as ResizeObserverEntry], this)
    unobserve = () => {}
    disconnect = () => {}
  }
}

test('a sheet that closes leaves what has opened above it, and tells its page once', async () => {
  giveSizes()
  const onDismiss = jest.fn()
  const LanguagePage = () => {
    const { ref, setOnDismiss } = useBottomSheet()
    const { params } = useRoute()
    const choose = () => {
      setOnDismiss?.(onDismiss)
      navigate('EditAccountScreen')
      ref?.current?.forceClose()
    }
    return <button onClick={choose}>{JSON.stringify(params)}</button>
  }
  connectFeatures({ sheetPages: [{ name: 'LanguageSelectorBottomSheet', component: LanguagePage }] })
  openScreens(
    [...plainScreens('TabNavigator', 'EditAccountScreen'), { name: 'BottomSheet', component: BottomSheetComponent }],
    ['TabNavigator'],
  )

  act(() =>
    navigate('BottomSheet', {
      initialRouteName: 'LanguageSelectorBottomSheet',
      snapPoints: ['30%'],
      selected: 'sv_SE',
    }),
  )
  const page = await screen.findByText('{"selected":"sv_SE"}')
  await waitFor(() => {
    fireEvent.click(page) // does nothing while the sheet is still rising
    expect(openRoutes()).toEqual(['TabNavigator', 'EditAccountScreen'])
  })
  expect(onDismiss).toHaveBeenCalledTimes(1)
})
