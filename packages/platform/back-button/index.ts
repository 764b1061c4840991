/*
 * Registers the answer with Android's back button; the returned function removes that
 * subscription.
 */
import { BackHandler } from 'react-native'
import type { OnBackButton } from './types'

export const onBackButton: OnBackButton = answer => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', answer)
  return () => subscription.remove()
}
