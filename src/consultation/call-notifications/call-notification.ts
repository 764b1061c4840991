/*
 * Carries a call from its push message to the owner's answer. Showing it checks that the message
 * is a call for this owner, follows the call for a hang-up, rings, and remembers the
 * notification's id under the appointment. Handling an event silences the phone unless it merely
 * tells of delivery, then either reports a refusal or opens the video room. The message's data
 * travels inside the notification, so an answer needs nothing else kept in memory.
 */
import { navigate } from '~/packages/navigation'
import { areFormerTokensLeft, isCallNotification } from '~/packages/notifications'
import { callNotifications, RingtoneManager, type CallNotificationEvent } from '~/packages/platform/calls'
import type { PushMessage } from '~/packages/platform/push'
import { getPersistedUserUUID } from '~/packages/service-access'
import { colors } from '~/packages/theme'
import { reportRejectedCall } from './call-events'
import { appointmentIdOf, isCallPush, trackingDataOf, type CallPushData } from './call-push'
import { notificationIds } from './notification-ids'
import { followCall, stopRinging } from './ringing-call'

const BTN_ACTION = { ACCEPT: 'accept-call', DECLINE: 'decline-call' } as const

/** Until a former owner's tokens are deleted, a call may be meant for them. */
const isForThisOwner = () => getPersistedUserUUID() !== undefined && !areFormerTokensLeft()

const show = (data: CallPushData) =>
  callNotifications.show({
    title: data.vetDisplayName,
    body: data.description,
    data,
    accept: { id: BTN_ACTION.ACCEPT, title: data.accept_btn },
    decline: { id: BTN_ACTION.DECLINE, title: data.decline_btn },
    color: colors.accent,
  })

const notShown = { result: 'no-notification-shown' } as const

/** Lets the phone ring. The vet may hang up before it does. */
export const showCallNotification = async ({ data }: PushMessage) => {
  if (!isCallPush(data) || !isForThisOwner()) return notShown

  // Followed before the first wait, so that a hang-up during any later step is noticed. The
  // function it returns is asked again after each of them.
  const rings = followCall(data)
  await callNotifications.cancelAll()
  // The vet may have hung up while older notifications were cleared; the ringtone must not start
  // then.
  if (!rings()) return notShown
  RingtoneManager.playDefaultRingtone()
  const id = await show(data).catch((error: unknown) => {
    stopRinging() // with nothing to press it would ring on
    throw error
  })
  // A hang-up while the notification was being shown came too early for its id to be found, so it
  // is taken away here.
  if (!rings()) {
    await callNotifications.cancel(id)
    return notShown
  }
  // Kept so that a later disconnect can find the notification by its appointment: "42" in the
  // message is stored as 42.
  notificationIds.add(appointmentIdOf(data), id)
  return { result: 'notification-shown', uuid: data.uuid } as const
}

/** What the owner does with the notification. To wipe it away is to decline. */
export const handleNotification = ({ type, detail }: CallNotificationEvent) => {
  const data = detail.notification?.data
  if (!isCallNotification(data)) return { result: 'not-call-notification' } as const
  const call = data as CallPushData
  const appointmentId = appointmentIdOf(call)

  // Everything but a press on accept ends up here. A dismissed notification has no press action at
  // all, so it is refused just like a press on decline.
  if (detail.pressAction?.id !== BTN_ACTION.ACCEPT) {
    // Delivery is no answer, so the phone has to ring on.
    if (type === 'delivered') return { result: 'did-nothing' } as const
    stopRinging()
    notificationIds.remove(appointmentId)
    // Comes after the silence and before the report: the call was dealt with in another place, and
    // a refusal would be false.
    if (type === 'handled-elsewhere') return { result: 'did-nothing' } as const
    reportRejectedCall(call.jwt, trackingDataOf(call))
    return { result: 'notification-rejected' } as const
  }

  stopRinging()
  if (!isForThisOwner()) return { result: 'did-nothing' } as const // they have signed out while it rang
  navigate('VideoRoom', {
    appointmentId,
    petType: call.analytics_pet_type,
    call: {
      type: 'from-dead-android',
      trackingData: trackingDataOf(call),
      jwt: call.jwt,
      uuid: call.uuid,
      vetDisplayName: call.vetDisplayName,
    },
  })
  return { result: 'notification-accepted' } as const
}
