import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CallData, ChatMessage } from './call-data'

interface ChatOpen {
  visible: boolean
  /** What opened it. */
  source?: 'chat_icon' | 'message_indicator'
}

export interface CallState {
  audioOn: boolean
  messages: ChatMessage[]
  chatOpen: ChatOpen
  showMessagePopup: boolean
  isVetTyping: boolean
  /** The iPhone's call screen has handed over microphone and loudspeaker. */
  callKitAudioSessionActivated: boolean
  /** Failed video sessions by appointment. */
  videoCallFailures: Record<number, number | undefined>
  currentCall?: { callData: CallData; answered: boolean }
}

const silentChat = { messages: [], chatOpen: { visible: false }, showMessagePopup: false, isVetTyping: false }

const initialState: CallState = {
  ...silentChat,
  audioOn: false,
  callKitAudioSessionActivated: false,
  videoCallFailures: {},
}

const callSlice = createSlice({
  name: 'call',
  initialState,
  reducers: {
    callConnected: state => void (state.audioOn = true),
    toggleAudio: (state, { payload }: PayloadAction<boolean>) => void (state.audioOn = payload),
    inVideoRoom: ({ currentCall }, { payload }: PayloadAction<boolean>) => {
      if (currentCall) currentCall.answered = payload
    },
    callKitAudioSessionCreated: (state, { payload }: PayloadAction<boolean>) =>
      void (state.callKitAudioSessionActivated = payload),
    /** A call that only rings gives way to the next one. */
    incomingCall: (state, { payload }: PayloadAction<CallData>) => {
      if (!state.currentCall?.answered) state.currentCall = { callData: payload, answered: false }
    },
    nonCallkitCallStarted: (state, { payload }: PayloadAction<CallData>) => {
      state.currentCall ??= { callData: payload, answered: true }
    },
    callkitPushAnswerClicked: ({ currentCall }) => {
      if (currentCall) currentCall.answered = true
    },
    endedCall: ({ currentCall: _ended, ...state }) => ({ ...state, ...silentChat }),
    receivedMessage: (state, { payload }: PayloadAction<ChatMessage>) => {
      state.messages.push(payload)
      if (!state.chatOpen.visible) state.showMessagePopup = true
    },
    sentMessage: (state, { payload }: PayloadAction<ChatMessage>) => void state.messages.push(payload),
    setChatOpen: (state, { payload }: PayloadAction<ChatOpen>) => {
      state.chatOpen = payload
      state.showMessagePopup = false
    },
    vetIsTyping: (state, { payload }: PayloadAction<boolean>) => void (state.isVetTyping = payload),
    incrementVideoCallFailure: ({ videoCallFailures }, { payload: appointmentId }: PayloadAction<number>) => {
      videoCallFailures[appointmentId] = (videoCallFailures[appointmentId] ?? 0) + 1
    },
  },
})

export const {
  callConnected,
  callKitAudioSessionCreated,
  callkitPushAnswerClicked,
  endedCall,
  incomingCall,
  incrementVideoCallFailure,
  inVideoRoom,
  nonCallkitCallStarted,
  receivedMessage,
  sentMessage,
  setChatOpen,
  toggleAudio,
  vetIsTyping,
} = callSlice.actions

export const callSliceReducerPath = callSlice.name
export const callSliceReducer = callSlice.reducer

export interface WithCall {
  call: CallState
}

export const incomingCallSelector = ({ call }: WithCall) => call.currentCall
export const activeCall = ({ call }: WithCall) => call.currentCall
export const selectIncomingCall = ({ call }: WithCall) => call.currentCall?.callData
export const selectActiveCallAnswered = ({ call }: WithCall) => call.currentCall?.answered
export const chatMessagesSelector = ({ call }: WithCall) => call.messages
export const chatOpenSelector = ({ call }: WithCall) => call.chatOpen
export const showMessagePopupSelector = ({ call }: WithCall) => call.showMessagePopup
export const isVetTypingSelector = ({ call }: WithCall) => call.isVetTyping
export const callKitAudioSessionActivated = ({ call }: WithCall) => call.callKitAudioSessionActivated
export const selectVideoCallFailureCount =
  (appointmentId: number) =>
  ({ call }: WithCall) =>
    call.videoCallFailures[appointmentId] ?? 0
