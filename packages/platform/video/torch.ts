import type { Torch } from './types'

type Switch = (isOn: boolean) => void

let lamp: Switch | undefined

/** The torch belongs to whoever has the camera: the picture of the owner. */
export const offerTorch = (switchLamp: Switch) => {
  lamp = switchLamp
  return () => {
    if (lamp === switchLamp) lamp = undefined
  }
}

export const FlashlightManager: Torch = {
  switchState: isOn => {
    if (!lamp) return Promise.reject(new Error('The camera is off'))
    lamp(isOn)
    return Promise.resolve()
  },
}
