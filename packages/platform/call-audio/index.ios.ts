import { Settings } from 'react-native'
import CallKeep, { type AudioRoute as KnownRoute } from 'react-native-callkeep'
import InCallManager from 'react-native-incall-manager'
import type { AudioRoutes } from './types'

export type * from './types'

/** Declared as empty, but an iPhone answers with them. */
const getRoutes = async () => ((await CallKeep.getAudioRoutes()) as unknown as KnownRoute[] | null) ?? []

/** The native side takes the sound from the loudspeaker to the ear while this is set. */
const setHearsAtEar = (hearsAtEar: boolean) => Settings.set({ hearsAtEar })

/** The call screen owns the audio session: nothing is started beside it. */
export const startCallAudio = () => () => setHearsAtEar(false)

export const AudioRoutesManager: AudioRoutes = {
  getAvailableAudioRoutes: async () => (await getRoutes()).map(({ type, name }) => ({ type, name })),
  findHeadsets: () => Promise.resolve(),
  getCurrentAudioRoute: async () => (await getRoutes()).find(({ selected }) => selected),
  selectAudioRoute: async wanted => {
    const route = (await getRoutes()).find(({ type }) => type === wanted)
    if (!route) throw new Error(`There is no audio route "${wanted}"`)
    setHearsAtEar(wanted === 'Phone')
    // The loudspeaker lies over all other routes until it is taken away.
    InCallManager.setForceSpeakerphoneOn(wanted === 'Speaker')
    if (wanted !== 'Speaker') await CallKeep.setAudioRoute('', route.name)
  },
  onAudioRouteChanged: listener => {
    const subscription = CallKeep.addEventListener('didChangeAudioRoute', listener)
    return () => subscription.remove()
  },
}

export const forceSpeakerOn = () => InCallManager.setForceSpeakerphoneOn(true)

export const getSelectedAudioRoute = async () => (await AudioRoutesManager.getCurrentAudioRoute())?.type ?? 'Unknown'
