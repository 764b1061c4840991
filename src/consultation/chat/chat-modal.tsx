import { useEffect, useEffectEvent, useState } from 'react'
import { Dimensions, Platform, View, type TextInputKeyPressEvent } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import type { Booking } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { KeyboardAvoiding } from '~/packages/ui-kit'
import { Icon, SizedTextInput, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { chatOpenSelector, setChatOpen } from '../call-slice'
import { SlidingSheet } from '../components/sliding-sheet'
import { secondsSinceBooking } from './call-duration'
import { ChatList } from './chat-list'

interface Props {
  userId?: number
  /** Gives whether the message has gone out. */
  onMessageSent: (text: string) => Promise<boolean>
  onUserTyping: (isTyping: boolean) => void
  chatError: boolean
  booking?: Booking | null
}

const windowHeight = Dimensions.get('window').height
/** The sheet begins at a tenth of the window. On a phone that leaves a little distance between keyboard and field. */
const ABOVE_SHEET = Math.max(100, windowHeight / 10)

/** What the owner and the vet write to each other during the call. */
export const ChatModal = ({ userId, onMessageSent, onUserTyping, chatError, booking }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation' })
  const { t: tGlobal } = useTranslation()
  const dispatch = useDispatch()
  const { bottom } = useSafeAreaInsets()
  const { visible, source = 'chat_icon' } = useSelector(chatOpenSelector)
  const [text, setText] = useState('')
  const [isReadingBack, setIsReadingBack] = useState(false)
  const vetName = booking?.veterinary.displayName ?? t('vet_default')

  const track = (event: string, properties?: object) =>
    handleEventTracker(event, { call_duration: secondsSinceBooking(booking?.dateTime, Date.now()), ...properties })
  const trackOpening = useEffectEvent(() => track('chat_open', { open_with: source }))
  useEffect(() => {
    if (visible) trackOpening()
  }, [visible])

  const type = (typed: string) => {
    setText(typed)
    onUserTyping(typed !== '')
  }

  const send = async () => {
    if (!text.trim()) return
    onUserTyping(false)
    const hasGoneOut = onMessageSent(text)
    setText('')
    handleEventTracker('chat_message_send')
    // What was not sent can be sent again, unless the owner has begun something new.
    if (!(await hasGoneOut)) setText(now => now || text)
  }

  /** A browser begins a new line instead. */
  const sendByEnterKey = (event: TextInputKeyPressEvent) => {
    const { key, shiftKey } = event as unknown as KeyboardEvent
    if (Platform.OS !== 'web' || key !== 'Enter' || shiftKey) return
    event.preventDefault()
    void send()
  }

  return (
    <SlidingSheet
      testID="ChatModal"
      accessibilityLabel={t('chat.title', { vetName })}
      visible={visible}
      onClosing={() => track('chat_close')}
      onClose={() => dispatch(setChatOpen({ visible: false }))}
      height={windowHeight}
      inMs={300}
      outMs={200}
      closeAtPx={100}
      isHeld={isReadingBack}
      isSliding={Platform.OS !== 'android'}
      sheetStyle="h-[90%] overflow-hidden rounded-t-large bg-light"
    >
      {close => (
        <KeyboardAvoiding keyboardVerticalOffset={ABOVE_SHEET} style={[tw`flex-1`, { marginBottom: bottom }]}>
          <Touchable
            testID="ChatHeader"
            accessibilityRole="button"
            onPress={close}
            style={tw`min-h-14 flex-row items-center gap-3 border-b border-black-5 px-5`}
          >
            <Icon icon="ChevronDownIcon" size={24} fill={colors.black[3]} />
            <Typography type="h3" text={t('chat.title', { vetName })} extraStyle="shrink" />
          </Touchable>
          <ChatList userId={userId} vetName={vetName} onReadingBack={setIsReadingBack} />
          {chatError && (
            <View role="alert">
              <Typography type="body" warning textAlign="center" text={t('chat.error')} extraStyle="px-5 py-2" />
            </View>
          )}
          <View style={tw`flex-row items-center gap-3 border-t border-black-5 px-5 py-2`}>
            <SizedTextInput
              testID="ChatInput"
              multiline
              numberOfLines={1}
              value={text}
              onChangeText={type}
              onBlur={() => onUserTyping(false)}
              submitBehavior="submit"
              onSubmitEditing={() => void send()}
              onKeyPress={sendByEnterKey}
              aria-label={t('chat.type_message')}
              placeholder={t('chat.type_message')}
              placeholderTextColor={colors.black[2]}
              style={tw`min-h-11 flex-1 rounded-medium bg-black-5 px-4 py-2.5 font-regular text-body text-typography-primary`}
            />
            <Icon
              icon="SendIcon"
              size={40}
              fill={text.trim() ? colors.accent : colors.black[3]}
              handlePress={() => void send()}
              accessibilityLabel={tGlobal('global.confirm')}
            />
          </View>
        </KeyboardAvoiding>
      )}
    </SlidingSheet>
  )
}
