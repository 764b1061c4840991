import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { BackHandler } from 'react-native'
import { goBack, resetToHome, type GoBackTarget } from '../root-navigation'

export const useHeaderBackButton = (goBackScreen?: GoBackTarget, resetToHomeOnBack?: boolean) => ({
  handleGoBack: () => (resetToHomeOnBack ? resetToHome() : goBack(goBackScreen)),
})

/** Gives Android's own back button the same effect as the arrow in the header. */
export const useHeaderBackButtonOnAndroid = (resetToHomeOnBack?: boolean) => {
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        if (resetToHomeOnBack) resetToHome()
        else goBack()
        return true
      })
      return () => subscription.remove()
    }, [resetToHomeOnBack]),
  )
}
