import { useNavigation, type EventArg, type NavigationAction } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'

type BeforeRemove = EventArg<'beforeRemove', true, { action: NavigationAction }>
type Handler = (event: BeforeRemove, proceed: () => void) => void

/** Whoever is signed out leaves every screen. */
const leadsToWelcome = ({ payload }: NavigationAction) => {
  const { name, routes } = (payload ?? {}) as { name?: string; routes?: { name: string }[] }
  return [name, routes?.at(-1)?.name].includes('WelcomeScreen')
}

/** Keeps a screen from being left until it calls `removeListener` or the handler lets the attempt go on. The way to the welcome screen is always open. */
export const useOverrideNavigationHandler = (handler?: Handler) => {
  const navigation = useNavigation()
  const latestHandler = useRef(handler)
  const unsubscribe = useRef<() => void>(undefined)

  useEffect(() => {
    latestHandler.current = handler
  })

  const removeListener = useCallback(() => unsubscribe.current?.(), [])

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false }) // iOS takes a swiped screen away before anybody is asked
    unsubscribe.current = navigation.addListener('beforeRemove', event => {
      if (leadsToWelcome(event.data.action)) return
      event.preventDefault()
      latestHandler.current?.(event, () => navigation.dispatch(event.data.action))
    })
    return removeListener
  }, [navigation, removeListener])

  return { navigation, removeListener }
}
