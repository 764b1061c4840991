import { StackActions, useNavigation } from '@react-navigation/native'

/** Back to the welcome screen, with the link that the owner wants to follow after signing in. */
export const useReturnToWelcome = () => {
  const navigation = useNavigation()
  return (deeplinkRedirect: string | null) =>
    navigation.dispatch(StackActions.popTo('WelcomeScreen', { deeplinkRedirect }))
}
