/*
 * Draws the video room and keeps apart the rooms of calls that follow each other. VideoRoom turns
 * the call into a React key, and Room takes its state and handlers from useVideoRoom and spreads
 * them over the session, the controls, the notices and the failure dialog. The visibility of the
 * buttons is held here because both the session and the controls depend on it.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import type { OpenSession } from '~/packages/platform/video'
import { tw } from '~/packages/theme'
import type { VideoRoomCall } from '../call-data'
import { VideoCallControls } from '../controls/video-call-controls'
import { Session } from '../session/session'
import { AwaitingAppointmentStart, ConnectingCallScreen, ReconnectingCallScreen } from './room-notices'
import { useVideoRoom, type RoomParams } from './use-video-room'
import { VideoFallbackDialog } from './video-fallback-dialog'

const Room = (params: RoomParams) => {
  const room = useVideoRoom(params)
  const { appointment, isReady, streamHasStarted, publisherProperties, endCall } = room
  const [buttonPanelVisible, setButtonPanelVisible] = useState(true)
  // Shared by two siblings: Session passes it on to the video session, and VideoCallControls
  // receives the same ref.
  const sessionRef = useRef<OpenSession>(null)
  const vet = appointment?.booking?.veterinary

  // The root view takes the touches that no child has claimed, and their release shows or hides
  // the buttons. Session gets no settings before isReady, so it draws nothing until then.
  return (
    <View
      testID="VideoRoom"
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => setButtonPanelVisible(!buttonPanelVisible)}
      style={[tw`flex-1 justify-end overflow-hidden`, { backgroundColor: 'black' }]}
    >
      {isReady && !streamHasStarted && (
        <AwaitingAppointmentStart vetName={vet?.displayName} username={room.user.firstName} />
      )}
      <Session
        sessionRef={sessionRef}
        data={isReady ? room.settings : undefined}
        sessionEventHandlers={room.sessionEventHandlers}
        subscriberEventHandlers={room.subscriberEventHandlers}
        publisherEventHandlers={room.publisherEventHandlers}
        publisherProperties={publisherProperties}
        buttonPanelVisible={buttonPanelVisible}
        cycleCamera={room.cycleCamera}
      />
      {room.reconnecting && <ReconnectingCallScreen />}
      {!isReady && <ConnectingCallScreen />}
      <VideoCallControls
        booking={appointment?.booking}
        slotDuration={appointment?.slot?.duration}
        sessionRef={sessionRef}
        buttonPanelVisible={buttonPanelVisible}
        publisherProperties={publisherProperties}
        toggleTorch={room.toggleTorch}
        toggleAudio={room.toggleAudio}
        toggleVideo={room.toggleVideo}
        endCall={endCall}
        torchOn={room.torchOn}
        streamHasStarted={streamHasStarted}
      />
      <VideoFallbackDialog
        appointmentId={params.appointmentId}
        showFallbackDialog={room.hasFailed}
        vetDisplayName={vet?.displayName ?? ''}
        onCancel={endCall}
        endCall={endCall}
      />
    </View>
  )
}

/**
 * A new key makes React unmount the old Room and mount another, with fresh refs and state; the old
 * one's cleanup then runs. For a type without a uuid here the type itself is the key, so new
 * params of that same type keep the current Room.
 */
const idOf = (call: VideoRoomCall) => {
  if (call.type === 'already-started') return call.call.uuid
  return call.type === 'from-dead-android' ? call.uuid : call.type
}

/** The vet's next call, answered while a failed one is still open, gets a room of its own in the same place. */
export const VideoRoom = ({ route: { params } }: { route: ScreenRoute<'VideoRoom'> }) => (
  <Room key={idOf(params.call)} {...params} />
)
