import { createSlice } from '@reduxjs/toolkit'

interface CallState {
  audioOn: boolean
  messages: unknown[]
  chatOpen: { visible: boolean; source?: string }
  showMessagePopup: boolean
  isVetTyping: boolean
  callKitAudioSessionActivated: boolean
  /** Failed video sessions by appointment. */
  videoCallFailures: Record<number, number>
  currentCall?: { callData: { uuid: string }; answered: boolean }
}

const initialState: CallState = {
  audioOn: false,
  messages: [],
  chatOpen: { visible: false },
  showMessagePopup: false,
  isVetTyping: false,
  callKitAudioSessionActivated: false,
  videoCallFailures: {},
}

const callSlice = createSlice({ name: 'call', initialState, reducers: {} })

export const callSliceReducerPath = callSlice.name
export const callSliceReducer = callSlice.reducer
