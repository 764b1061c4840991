import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'

interface Props {
  isOwn: boolean
  text: string
  timestamp: string
}

/** "02:05", also in the afternoon. */
const formatTime = (timestamp: string) => {
  const time = new Date(timestamp)
  return [time.getHours() % 12 || 12, time.getMinutes()].map(part => String(part).padStart(2, '0')).join(':')
}

/** One message: the owner's at the right, the vet's at the left. */
export const ChatBubble = ({ isOwn, text, timestamp }: Props) => (
  <View
    style={tw`max-w-[80%] rounded-medium px-3 py-2 ${isOwn ? 'self-end bg-attention-solid' : 'self-start bg-black-5'}`}
  >
    <Typography type="body" text={text} extraStyle="text-typography-primary" />
    <Typography type="tertiary" text={formatTime(timestamp)} textAlign="right" extraStyle="text-typography-primary" />
  </View>
)
