/*
 * Stacks the toasts of the controller below the top safe area, oldest first, as new ones are
 * appended. The ids serve as keys, so closing one toast leaves the timers of the others running.
 */
import { Platform, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { ToastWrapper } from './toast-wrapper'
import { useToastAlertsController } from './use-toast-alerts-controller'

const GAP = Platform.OS === 'android' ? 12 : 4

/** Lies over the screens and lets presses through between the toasts. */
export const ToastList = () => {
  const { toasts } = useToastAlertsController()
  const { top } = useSafeAreaInsets()
  return (
    <View style={[tw`absolute left-4 right-4 z-50`, { top: top + GAP, pointerEvents: 'box-none' }]}>
      {toasts.map(toast => (
        <ToastWrapper key={toast.id} toast={toast} />
      ))}
    </View>
  )
}
