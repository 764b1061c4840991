/*
 * Draws the sections of the UI gallery and a few shared components in their phone forms and uses
 * them, to find what fails only there. Each section is a test of its own, drawn in a navigator
 * with a single screen; everything that takes a press is pressed, and no text may be left outside
 * a `Text`. The sheet, the video and the date picker need a page, a ref or a date, so they have
 * tests of their own.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { createRef, type ComponentType } from 'react'
import { Platform, View } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import i18n from '~/packages/localisation'
import { BottomSheetComponent, connectFeatures } from '~/packages/navigation'
import { Video } from '~/packages/ui-kit/atoms'
import { SelectBoxDatePicker } from '~/packages/ui-kit/molecules'
import { sections } from '~/src/developer-menu/ui-gallery/sections'
import { askedOfPhone, close, find, findAll, open, press, pressView } from './owner-hands'

const Stack = createNativeStackNavigator()

const openScreen = (component: ComponentType, params = {}) =>
  open(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Screen" component={component} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  )

/** In the browser a text may stand anywhere; on a phone only `Text` draws one. */
const isStrayText = ({ type, children }: ReactTestInstance) =>
  !['Text', 'TextInput'].includes(type as string) && children.some(child => typeof child === 'string')

/**
 * Looks for the prop that `pressView` calls; views without it would throw there.
 */
const canBePressed = ({ props }: ReactTestInstance) => 'onClick' in props

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(close)

test.each(Object.entries(sections))('%s can be drawn and pressed', async (_name, Section) => {
  await openScreen(Section)
  // The views are searched anew for each place, because a press may redraw the section and leave
  // the views found before outdated. The end of the loop moves with their number.
  for (let place = 0; place < findAll(canBePressed).length; place++) await pressView(findAll(canBePressed)[place]!)
  expect(findAll(isStrayText)).toEqual([])
})

test('a sheet shows its page', async () => {
  const Page = () => <View testID="Page" />
  // The sheet finds its page by name, so the page must be registered under the name given as
  // `initialRouteName` before the sheet is drawn.
  connectFeatures({ sheetPages: [{ name: 'LanguageSelectorBottomSheet', component: Page }] })
  await openScreen(BottomSheetComponent, { initialRouteName: 'LanguageSelectorBottomSheet' })
  await find('Page')
})

test('a video can be stopped', async () => {
  const video = createRef<{ pause: () => void }>()
  await open(<Video ref={video} uri="https://quilmar.example/sitting.mp4" />)
  video.current?.pause()
  expect(askedOfPhone('pause')).toHaveLength(1)
})

test('who leaves the wheels as they are gets a day that may be chosen', async () => {
  // One day ahead in milliseconds. As the earliest day allowed, it makes today a wrong answer, so
  // a picker that confirms the present day by default fails.
  const tomorrow = new Date(Date.now() + 86_400_000)
  const choose = jest.fn()
  await open(<SelectBoxDatePicker testID="Date" minimumDate={tomorrow} onConfirm={choose} />)
  await press('DatePickerPressable')
  // The double of Android's picker answers at once with the value it was opened with; only iOS has
  // a button to confirm.
  if (Platform.OS === 'ios') await press('DatePickerConfirmButtonTestID')
  expect(choose).toHaveBeenCalledWith(tomorrow)
})
