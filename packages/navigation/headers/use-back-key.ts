import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { BackHandler } from 'react-native'

/** What Android's and the browser's own back buttons do, and all that they do, while the screen has the focus. */
export const useBackKey = (onPress: () => void) => {
  const navigation = useNavigation()

  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onPress()
        return true
      })
      // The browser has no key to hear: it goes back in the stack.
      let isAnswering = false
      const unsubscribe = navigation.addListener('beforeRemove', event => {
        if (event.data.action.type !== 'GO_BACK' || isAnswering) return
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
