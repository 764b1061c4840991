import type { Ringtone } from './types'

const TONES = [523, 659, 784]
const TONE_SECONDS = 0.22
const ROUND_MS = 2500
const ROUNDS = 24

let ringing: { sound: AudioContext; rounds: ReturnType<typeof setInterval> } | undefined

/** A soft rising chord. A browser that has not been touched yet keeps it silent. */
const ring = (sound: AudioContext) =>
  TONES.forEach((frequency, place) => {
    const start = sound.currentTime + place * TONE_SECONDS
    const tone = new OscillatorNode(sound, { frequency })
    const volume = new GainNode(sound, { gain: 0 })
    volume.gain.setValueAtTime(0.15, start)
    volume.gain.exponentialRampToValueAtTime(0.001, start + 3 * TONE_SECONDS)
    tone.connect(volume).connect(sound.destination)
    tone.start(start)
    tone.stop(start + 3 * TONE_SECONDS)
  })

const stopDefaultRingtone = () => {
  if (!ringing) return
  clearInterval(ringing.rounds)
  void ringing.sound.close()
  ringing = undefined
}

export const RingtoneManager: Ringtone = {
  playDefaultRingtone: () => {
    stopDefaultRingtone()
    if (typeof AudioContext === 'undefined') return
    const sound = new AudioContext()
    let round = 0
    const next = () => (round++ < ROUNDS ? ring(sound) : stopDefaultRingtone())
    next()
    ringing = { sound, rounds: setInterval(next, ROUND_MS) }
  },
  stopDefaultRingtone,
}
