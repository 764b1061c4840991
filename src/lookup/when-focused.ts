import type { NavigationProp } from '@react-navigation/native'

/** Who has opened another screen above is led on when they return; who has left this one is not. */
export const whenFocused = (
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'addListener' | 'isFocused'>,
) =>
  new Promise<void>(resolve => {
    if (navigation.isFocused()) return resolve()
    const stopListening = navigation.addListener('focus', () => {
      stopListening()
      resolve()
    })
  })
