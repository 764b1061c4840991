import { useDispatch, useSelector } from 'react-redux'
import type { Booking } from '~/packages/constants'
import { tw } from '~/packages/theme'
import { Fade, Image, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { View } from 'react-native'
import { chatMessagesSelector, setChatOpen, showMessagePopupSelector } from '../call-slice'
import { OVER_VIDEO } from '../components/over-video'

/** What the vet wrote while the chat was closed. It stays until the owner opens the chat. */
export const ChatNewMessage = ({ vet }: { vet?: Booking['veterinary'] }) => {
  const dispatch = useDispatch()
  const isShown = useSelector(showMessagePopupSelector)
  const lastMessage = useSelector(chatMessagesSelector).at(-1)
  if (!isShown) return null

  return (
    <Fade inMs={200} outMs={300} style={tw`px-5 pb-4`}>
      <Touchable
        testID="ChatNewMessage"
        accessibilityRole="button"
        onPress={() => dispatch(setChatOpen({ visible: true, source: 'message_indicator' }))}
        style={tw`flex-row items-center gap-3 rounded-medium ${OVER_VIDEO} p-3`}
      >
        <Image size="s" source={{ uri: vet?.avatarUrl }} containerStyle="rounded-full" />
        <View style={tw`shrink grow`}>
          <Typography type="secondary" text={vet?.displayName ?? ''} extraStyle="text-white-1" />
          <Typography
            type="body"
            text={lastMessage?.message ?? ''}
            numberOfLines={2}
            ellipsizeMode="tail"
            extraStyle="text-white-1"
          />
        </View>
      </Touchable>
    </Fade>
  )
}
