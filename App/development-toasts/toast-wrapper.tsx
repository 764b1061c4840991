/*
 * Draws one toast in the form that its data type asks for, and sees to its end. The timer and the
 * close button both call `TOAST_ALERTS.remove`, which the controller provides while it is mounted.
 * That call takes the toast out of the controller's list, which in turn unmounts this component.
 */
import { useEffect } from 'react'
import { Text, View } from 'react-native'
import { TOAST_ALERTS, type ToastData } from '~/packages/analytics'
import { colors, tw } from '~/packages/theme'
import { Fade, Icon, Typography } from '~/packages/ui-kit/atoms'
import type { Toast } from './use-toast-alerts-controller'

const VISIBLE_MS = 5000

const AnalyticEventToast = ({ data }: { data: Extract<ToastData, { type: 'analytics-event' }> }) => (
  <View style={tw`rounded-medium border border-white-3 bg-dark p-3 pr-10`}>
    <Typography type="secondary" extraStyle="text-white-1 font-bold" text={`Event: ${data.eventName}`} />
    {Object.entries(data.eventData).map(([key, value]) => (
      <Typography
        key={key}
        type="secondary"
        inverted
        text={
          <>
            {key}: <Text style={tw`italic`}>{String(value)}</Text>
          </>
        }
      />
    ))}
  </View>
)

const LoggingToast = ({ data }: { data: Extract<ToastData, { type: 'logging' }> }) => (
  <View style={tw`rounded-medium border border-black-5 bg-warning p-3 pr-10`}>
    <Typography type="secondary" extraStyle="text-white-1" text={`Message: ${data.message}`} />
  </View>
)

const ToastCloseIcon = ({ onPress }: { onPress: () => void }) => (
  <View style={tw`absolute right-2 top-2`}>
    <Icon
      icon="CancelIcon"
      size={24}
      fill={colors.white[1]}
      handlePress={onPress}
      accessibilityRole="button"
      accessibilityLabel="Close"
    />
  </View>
)

export const ToastWrapper = ({ toast: { id, data } }: { toast: Toast }) => {
  // The default applies only when no duration is given: a 0 is kept and closes the toast almost at
  // once.
  const { disableAutoClose, showCloseIcon, duration = VISIBLE_MS } = data

  // A change of any dependency starts the full time anew. The cleanup also stops the timer when
  // the toast is closed by hand.
  useEffect(() => {
    if (disableAutoClose) return
    // `remove` is looked up when the time is over, not when the timer starts. By then the list may
    // have been unmounted and the function deleted, hence the `?.`.
    const timer = setTimeout(() => TOAST_ALERTS.remove?.(id), duration)
    return () => clearTimeout(timer)
  }, [id, disableAutoClose, duration])

  return (
    <Fade testID="Toast" style={tw`my-1`}>
      {data.type === 'analytics-event' && <AnalyticEventToast data={data} />}
      {data.type === 'logging' && <LoggingToast data={data} />}
      {(disableAutoClose || showCloseIcon) && <ToastCloseIcon onPress={() => TOAST_ALERTS.remove?.(id)} />}
    </Fade>
  )
}
