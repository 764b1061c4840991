/*
 * Draws the switch for appointment messages without any state of its own. A press asks for the
 * opposite of the stored setting, and the switch moves when the answer reaches the cache. Until
 * there are settings it shows off and is disabled.
 */
import { useTranslation } from '~/packages/localisation'
import { ListItemSwitch } from '~/packages/ui-kit/molecules'
import { useNotificationSettings } from './use-notification-settings'

/** Whether the service may send messages about appointments. */
export const NotificationToggle = () => {
  const { t } = useTranslation()
  const { settings, loading, togglePushNotifications } = useNotificationSettings()
  return (
    <ListItemSwitch
      testId="notificationToggle"
      containerStyle="flex-none"
      primaryLabel={t('features.identity.vet_notifications')}
      value={!!settings?.pushEnabled}
      disabled={loading || !settings}
      onValueChange={togglePushNotifications}
    />
  )
}
