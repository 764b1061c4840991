import { useNavigation, type EventArg, type NavigationAction, type NavigationProp } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { useIsHere } from '../use-is-here'

type BeforeRemove = EventArg<'beforeRemove', true, { action: NavigationAction }>
type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'addListener' | 'dispatch'>
type Handler = (event: BeforeRemove, proceed: () => void) => void

/** Whoever is signed out leaves every screen. */
const leadsToWelcome = ({ payload }: NavigationAction) => {
  const { name, routes } = (payload ?? {}) as { name?: string; routes?: { name: string }[] }
  return [name, routes?.at(-1)?.name].includes('WelcomeScreen')
}

/**
 * Keeps a screen from being left until the function that this gives is called, or the handler lets the attempt go on. The
 * way to the welcome screen is always open.
 */
export const stayOnScreen = (navigation: Navigation, handler?: Handler) =>
  navigation.addListener('beforeRemove', event => {
    if (leadsToWelcome(event.data.action)) return
    event.preventDefault()
    handler?.(event, () => navigation.dispatch(event.data.action))
  })

/**
 * Keeps the owner on a screen until it calls `removeListener`. Once a link has opened another screen above it, it can go
 * with the others.
 */
export const useOverrideNavigationHandler = (handler?: Handler) => {
  const navigation = useNavigation()
  const isHere = useIsHere()
  const latestHandler = useRef(handler)
  const unsubscribe = useRef<() => void>(undefined)

  useEffect(() => {
    latestHandler.current = handler
  })

  const removeListener = useCallback(() => unsubscribe.current?.(), [])

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false }) // iOS takes a swiped screen away before anybody is asked
    unsubscribe.current = stayOnScreen(navigation, (event, proceed) => {
      if (!isHere()) proceed()
      else latestHandler.current?.(event, proceed)
    })
    return removeListener
  }, [navigation, isHere, removeListener])

  return { navigation, removeListener }
}
