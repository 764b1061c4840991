import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useCheckinFlow } from '~/src/cases'

/** So long the first screen has for itself. */
const CHECKIN_DELAY_MS = 500

/** Asks how the pet is, when the application has opened and whenever its owner comes back to it. */
export const AppStateListener = () => {
  const { startCheckinFlow } = useCheckinFlow()

  useEffect(() => {
    let timer = setTimeout(startCheckinFlow, CHECKIN_DELAY_MS)
    let previous = AppState.currentState
    const subscription = AppState.addEventListener('change', state => {
      if (previous === 'background' && state === 'active') {
        clearTimeout(timer)
        timer = setTimeout(startCheckinFlow, CHECKIN_DELAY_MS)
      }
      previous = state
    })
    return () => {
      clearTimeout(timer)
      subscription.remove()
    }
  }, [startCheckinFlow])

  return null
}
