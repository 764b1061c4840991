import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { onBackButton } from '~/packages/platform/back-button'

/** What Android's and the browser's own back buttons do, and all that they do, while the screen has the focus. */
export const useBackKey = (onPress: () => void) =>
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          onPress()
          return true
        }),
      [onPress],
    ),
  )
