import { useFocusEffect, useNavigation, type NavigationAction } from '@react-navigation/native'
import { useCallback } from 'react'
import { BackHandler, Platform } from 'react-native'

/** The browser has no key to hear: its button goes back in the stack, or returns to what was open before. */
const isBackButton = ({ type }: NavigationAction) =>
  type === 'GO_BACK' || (Platform.OS === 'web' && type === 'RESET' && globalThis.event?.type === 'popstate')

/** What Android's and the browser's own back buttons do, and all that they do, while the screen has the focus. */
export const useBackKey = (onPress: () => void) => {
  const navigation = useNavigation()

  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onPress()
        return true
      })
      let isAnswering = false
      const unsubscribe = navigation.addListener('beforeRemove', event => {
        if (!isBackButton(event.data.action) || isAnswering) return
        event.preventDefault()
        isAnswering = true // the answer may be to go back
        onPress()
        isAnswering = false
      })
      return () => {
        subscription.remove()
        unsubscribe()
      }
    }, [navigation, onPress]),
  )
}
