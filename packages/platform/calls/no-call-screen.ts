import type { CallScreen } from './types'

const nothing = () => {}

export const noCallScreen: CallScreen = {
  listen: nothing,
  onToken: () => nothing,
  deleteToken: () => Promise.resolve(),
  answer: nothing,
  decline: nothing,
  reportEnded: nothing,
  endAll: nothing,
  start: nothing,
  markActive: nothing,
}
