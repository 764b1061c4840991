/*
 * Checks by arithmetic, since nothing is really laid out here, that the chat ends exactly where
 * the keyboard begins. The test first tells the chat its measured size, then the keyboard's upper
 * edge, and works out the lower edge of the content from the style that results.
 */
import { DeviceEventEmitter, Dimensions, Platform, StyleSheet } from 'react-native'
import { Provider } from 'react-redux'
import { store } from '~/App/store/store'
import i18n from '~/packages/localisation'
import { setChatOpen } from '~/src/consultation/call-slice'
import { ChatModal } from '~/src/consultation/chat/chat-modal'
import { close, findAll, happen, open } from './owner-hands'

const windowHeight = Dimensions.get('window').height
const keyboardTop = windowHeight - 300
/**
 * The sheet covers the lower nine tenths of the window: of a height of 1000 it takes 900,
 * beginning at 100.
 */
const sheet = { top: windowHeight * 0.1, height: windowHeight * 0.9 }

interface Room {
  onLayout: (event: object) => void
  style: { height?: number; paddingBottom?: number }
}

/** What holds the chat from its header to its field. */
const findRoom = () => {
  // Views are found from the outside inwards, so of nested ones the last is the innermost.
  const rooms = findAll(view => !!view.props.onLayout && view.findAllByProps({ testID: 'ChatHeader' }).length > 0)
  return rooms.at(-1)!.props as Room
}

afterAll(close)

test('the field of the chat stays above the keyboard', async () => {
  await i18n.changeLanguage('en_GB')
  store.dispatch(setChatOpen({ visible: true }))
  await open(
    <Provider store={store}>
      <ChatModal chatError={false} onMessageSent={() => Promise.resolve(true)} onUserTyping={() => {}} />
    </Provider>,
  )
  const layout = { x: 0, y: 0, width: 390, height: sheet.height }
  await happen(() => findRoom().onLayout({ persist: () => {}, nativeEvent: { layout } }))
  // iOS can tell of the keyboard before it moves, Android only once it is there.
  const event = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow'
  await happen(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: keyboardTop } }))

  const { height = sheet.height, paddingBottom = 0 } = StyleSheet.flatten(findRoom().style)
  // A smaller height and a padding are both accepted: in a window of 1000 with the keyboard at
  // 700, a height of 600 or a padding of 300 passes.
  expect(Math.round(sheet.top + height - paddingBottom)).toBe(keyboardTop)
})
