import { colors } from '~/packages/theme'

interface Look {
  icon: string
  fill: string
  background: string
}

const STATELESS = 'stateless'

const off = (icon: string): Look => ({ icon, fill: colors.white[1], background: 'bg-black-3' })
const on = (icon: string, fill = colors.warning): Look => ({ icon, fill, background: 'bg-white-1' })

/** "Active" is what differs from a call's usual state: no sound, no picture, light. */
export const BUTTON_TYPES = {
  chat: { [STATELESS]: off('ChatIcon') },
  video: { inactive: off('VideocamOnIcon'), active: on('VideocamOffIcon') },
  audio: { inactive: off('MicOnIcon'), active: on('MicOffIcon') },
  flashlight: { inactive: off('FlashlightOffIcon'), active: on('FlashlightOnIcon', colors.icon.default) },
} as const

export const DISABLED_COLORS = { fill: colors.white[3], background: 'bg-black-3' }

interface State {
  active: boolean
  disabled: boolean
}

export const lookOf = (type: keyof typeof BUTTON_TYPES, { active, disabled }: State): Look => {
  const looks = BUTTON_TYPES[type]
  const look = STATELESS in looks ? looks[STATELESS] : active ? looks.active : looks.inactive
  return disabled ? { ...look, ...DISABLED_COLORS } : look
}
