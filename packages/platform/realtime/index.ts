/*
 * Gives phones the React Native build of pusher-js, with no transport settings of its own.
 */
import { connectWith } from './connect'

export type { RealtimeSettings, WebsocketService } from './types'

export const createPusherWebsocket = connectWith(async () => (await import('pusher-js/react-native')).default)
