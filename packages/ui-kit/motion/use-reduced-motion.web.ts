import { useSyncExternalStore } from 'react'

const setting = matchMedia('(prefers-reduced-motion: reduce)')

const subscribe = (onChange: () => void) => {
  setting.addEventListener('change', onChange)
  return () => setting.removeEventListener('change', onChange)
}

/** Whether the system asks for less movement. Then moves become short fades, and what only decorates stands still. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => setting.matches)
