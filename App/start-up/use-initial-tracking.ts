/*
 * Sends `app_open` and `screen_view` events. `useAppInitializer` reports the first opening through
 * the returned function, and the listener here reports each return to the foreground.
 */
import { useCallback, useEffect, useRef, type RefObject } from 'react'
import { AppState } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { navigationRef } from '~/packages/navigation'

/**
 * The default serves a fresh start, which has no earlier state to name.
 */
const trackAppOpenEvent = (previousState = 'exited') =>
  handleEventTracker('app_open', { previous_app_state: previousState })

/** Records each opening of the application and each screen that is shown. */
export const useInitialTracking = () => {
  // A ref, so that the listener, registered once, sees the latest state.
  const appState = useRef(AppState.currentState)

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      const previous = appState.current
      appState.current = state
      // After background, inactive, active the event names `inactive`, the state just before.
      if (state === 'active' && (previous === 'inactive' || previous === 'background')) trackAppOpenEvent(previous)
    })
    return () => subscription.remove()
  }, [])

  const trackScreenViewEvent = useCallback((shownRoute: RefObject<string>) => {
    const name = navigationRef.getCurrentRoute()?.name
    // A change that stays on the same screen, such as new params, sends nothing.
    if (!name || name === shownRoute.current) return
    shownRoute.current = name
    handleEventTracker('screen_view', { screen_name: name, current_screen_name: name })
  }, [])

  return { trackAppOpenEvent, trackScreenViewEvent }
}
