import { Platform, TouchableOpacity, type GestureResponderEvent, type TouchableOpacityProps } from 'react-native'
import './focus-ring'

type Props = Omit<TouchableOpacityProps, 'onPress'> & { onPress?: () => void }

/** In the browser the Enter key presses all controls; those that are switched on and off answer to the space bar too. */
const spaceBar = (onPress?: () => void) => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== ' ') return
    event.preventDefault() // the page would scroll
    if (!event.repeat) onPress?.()
  },
})

/** One button of several is chosen: a browser knows such a button as pressed in, never as selected. */
const pressedIn = ({ accessibilityRole, 'aria-selected': isChosen }: Props) =>
  accessibilityRole === 'button' && isChosen !== undefined && { 'aria-selected': undefined, 'aria-pressed': isChosen }

const switchRoles: TouchableOpacityProps['accessibilityRole'][] = ['checkbox', 'radio', 'switch']

/** What can be pressed: it dims at once. */
export const Touchable = ({ onPress, ...props }: Props) => (
  <TouchableOpacity
    onPress={onPress && ((_event: GestureResponderEvent) => onPress())}
    {...(Platform.OS === 'web' &&
      switchRoles.includes(props.accessibilityRole) &&
      !props.disabled &&
      spaceBar(onPress))}
    {...props}
    {...(Platform.OS === 'web' && pressedIn(props))}
  />
)
