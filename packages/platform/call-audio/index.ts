import { DeviceEventEmitter, PermissionsAndroid, Platform } from 'react-native'
import InCallManager from 'react-native-incall-manager'
import type { AudioRoute, AudioRoutes } from './types'

export type * from './types'

const types = { SPEAKER_PHONE: 'Speaker', EARPIECE: 'Phone', BLUETOOTH: 'Bluetooth', WIRED_HEADSET: 'Headset' } as const
type Device = keyof typeof types

const routeOf = (device: string): AudioRoute => {
  const type = types[device as Device] ?? device
  return { type, name: type }
}

interface Devices {
  /** A list in JSON. */
  availableAudioDeviceList: string
  selectedAudioDevice: string
}

/** Choosing no device changes nothing, and tells which there are. */
const ask = async () => {
  const devices = await (InCallManager.chooseAudioRoute('') as Promise<Devices>)
  return {
    available: JSON.parse(devices.availableAudioDeviceList) as string[],
    selected: devices.selectedAudioDevice,
  }
}

const start = () => InCallManager.start({ media: 'video' })

/** The phone's microphone and loudspeaker serve a call until the returned function is called. */
export const startCallAudio = () => {
  start()
  return () => InCallManager.stop()
}

const { BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS

/** Since version 12 Android hides wireless headsets until the owner agrees, and a call looks for them at its start. */
const findHeadsets = async () => {
  if (Number(Platform.Version) < 31 || (await PermissionsAndroid.check(BLUETOOTH_CONNECT))) return
  if ((await PermissionsAndroid.request(BLUETOOTH_CONNECT)) !== 'granted') return
  InCallManager.stop()
  start()
}

export const AudioRoutesManager: AudioRoutes = {
  getAvailableAudioRoutes: async () => (await ask()).available.map(routeOf),
  findHeadsets,
  getCurrentAudioRoute: async () => {
    const { selected } = await ask()
    return selected ? routeOf(selected) : undefined
  },
  selectAudioRoute: async type => {
    const device = (Object.keys(types) as Device[]).find(known => types[known] === type)
    if (!device) throw new Error(`There is no audio route "${type}"`)
    await InCallManager.chooseAudioRoute(device)
  },
  onAudioRouteChanged: listener => {
    const subscription = DeviceEventEmitter.addListener('onAudioDeviceChanged', listener)
    return () => subscription.remove()
  },
}

export const forceSpeakerOn = () => InCallManager.setForceSpeakerphoneOn(true)

export const getSelectedAudioRoute = async () => (await AudioRoutesManager.getCurrentAudioRoute())?.type ?? 'Unknown'
