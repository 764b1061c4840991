import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { BackHandler } from 'react-native'

/** What Android's own back button does, and all that it does, while the screen has the focus. */
export const useBackKey = (onPress: () => void) =>
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onPress()
        return true
      })
      return () => subscription.remove()
    }, [onPress]),
  )
