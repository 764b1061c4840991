import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { StackActions } from '~/packages/navigation'

const name = 'WelcomeScreen'

/**
 * Back to the welcome screen, with the link that the owner wants to follow after signing in. At a first start it isn't
 * there yet: it then takes the place of all that was chosen on.
 */
export const useReturnToWelcome = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()

  return (deeplinkRedirect: string | null) => {
    const params = { deeplinkRedirect }
    const isOpen = navigation.getState().routes.some(route => route.name === name)
    if (isOpen) navigation.dispatch(StackActions.popTo(name, params))
    else navigation.reset({ index: 0, routes: [{ name, params }] })
  }
}
