import { useState, type RefObject } from 'react'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import type { Booking } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import type { OpenSession, PublisherProperties } from '~/packages/platform/video'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Fade, Icon, Touchable } from '~/packages/ui-kit/atoms'
import { setChatOpen } from '../call-slice'
import { ChatModal } from '../chat/chat-modal'
import { ChatNewMessage } from '../chat/chat-new-message'
import { useChat } from '../chat/use-chat'
import { CountDownTimer } from '../countdown/count-down-timer'
import { ButtonPanel } from './button-panel'
import { CallButton } from './call-button'
import { Scrim } from './scrim'
import { VideoButton } from './video-button'
import { VideoCallMoreOptions } from './video-call-more-options'

interface Props {
  booking?: Booking | null
  /** In minutes. */
  slotDuration?: number
  sessionRef: RefObject<OpenSession | null>
  buttonPanelVisible: boolean
  publisherProperties: PublisherProperties
  toggleTorch: () => void
  toggleAudio: () => void
  toggleVideo: () => void
  endCall: () => void
  torchOn: boolean
  streamHasStarted: boolean
}

const hasChat = featureConfigurations.inVideoChatEnabled

/** All that lies over the video at the bottom of the room. */
export const VideoCallControls = ({
  booking,
  slotDuration,
  sessionRef,
  buttonPanelVisible,
  publisherProperties: { publishAudio, publishVideo, cameraPosition },
  toggleTorch,
  toggleAudio,
  toggleVideo,
  endCall,
  torchOn,
  streamHasStarted,
}: Props) => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { userId, chatError, sendMessage, sendTyping } = useChat(sessionRef)
  const [areOptionsOpen, setAreOptionsOpen] = useState(false)

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']}>
      {streamHasStarted && buttonPanelVisible && <Scrim />}
      <View style={tw`${COLUMN}`}>{hasChat && <ChatNewMessage vet={booking?.veterinary} />}</View>
      <View style={tw`${COLUMN} flex-row items-end justify-between px-5 pb-4`}>
        <View>
          <CountDownTimer callActive={streamHasStarted} bookingTime={booking?.dateTime} slotDuration={slotDuration} />
        </View>
        {buttonPanelVisible && streamHasStarted && (
          <Fade inMs={300} outMs={300}>
            <Touchable
              testID="MoreOptionsButton"
              accessibilityRole="button"
              accessibilityLabel={t('features.consultation.video_options.speaker')}
              onPress={() => setAreOptionsOpen(true)}
              style={tw`h-11 w-11 items-center justify-center rounded-full bg-black-3`}
            >
              <Icon icon="ThreeDotsIcon" size={24} fill={colors.white[1]} />
            </Touchable>
          </Fade>
        )}
      </View>
      <ButtonPanel visible={buttonPanelVisible}>
        <VideoButton
          type="flashlight"
          testID="TorchButton"
          description={t('features.consultation.light')}
          active={torchOn}
          disabled={cameraPosition === 'front' || !publishVideo}
          onPress={toggleTorch}
          animationSequencePosition={3}
        />
        <VideoButton
          type="audio"
          testID="MicrophoneButton"
          description={t('features.consultation.mic')}
          active={!publishAudio}
          onPress={toggleAudio}
          animationSequencePosition={1}
        />
        <CallButton type="end" testID="EndCallButton" accessibilityLabel={t('global.close')} onPress={endCall} />
        <VideoButton
          type="video"
          testID="CameraButton"
          description={t('features.consultation.video')}
          active={!publishVideo}
          onPress={toggleVideo}
          animationSequencePosition={2}
        />
        <VideoButton
          type="chat"
          testID="ChatButton"
          description={t('features.consultation.video_chat')}
          disabled={!hasChat || !streamHasStarted}
          onPress={() => dispatch(setChatOpen({ visible: true, source: 'chat_icon' }))}
          animationSequencePosition={4}
        />
      </ButtonPanel>
      {streamHasStarted && <VideoCallMoreOptions visible={areOptionsOpen} onClose={() => setAreOptionsOpen(false)} />}
      <ChatModal
        userId={userId}
        chatError={chatError}
        booking={booking}
        onMessageSent={sendMessage}
        onUserTyping={sendTyping}
      />
    </SafeAreaView>
  )
}
