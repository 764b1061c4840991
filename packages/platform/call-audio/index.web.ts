import type { AudioRoutes } from './types'

export type * from './types'

const speaker = { type: 'Speaker', name: 'Speaker' }

/** A browser plays everything where the computer does. */
export const AudioRoutesManager: AudioRoutes = {
  getAvailableAudioRoutes: () => Promise.resolve([speaker]),
  findHeadsets: () => Promise.resolve(),
  getCurrentAudioRoute: () => Promise.resolve(speaker),
  selectAudioRoute: () => Promise.resolve(),
  onAudioRouteChanged: () => () => {},
}

export const forceSpeakerOn = () => {}

export const getSelectedAudioRoute = () => Promise.resolve(speaker.type)
