/*
 * Checks and requests what a video consultation needs. Asking first stores a mark on the device,
 * which `wasAskedForPermissions` reads later, then puts the questions and offers the settings
 * where a blocked kind calls for it.
 */
import { Platform } from 'react-native'
import { t } from '~/packages/localisation'
import { permissions } from '~/packages/platform/permissions'
import { asyncStore } from '~/packages/storage'
import { openSettingsAlert } from './open-settings-alert'
import { areGranted, type PermissionKind, type PermissionState } from './permission-states'

/** Outlives the sign-out: the system asks about a device, not about an owner. */
export const SEEN_PERMISSIONS_DIALOG = 'SEEN_PERMISSIONS_DIALOG'

const forVideoRoom: PermissionKind[] = ['camera', 'microphone']
const forConsultation: PermissionKind[] = [...forVideoRoom, 'notifications']

/**
 * A blocked camera or microphone decides the text, even if notifications are blocked too.
 */
const openSettingsAlertFor = (blocked: PermissionKind[]) =>
  blocked.some(kind => forVideoRoom.includes(kind))
    ? openSettingsAlert(
        t('utilities.permissions.enable_access_title'),
        t('utilities.permissions.enable_access_message'),
      )
    : openSettingsAlert(
        t('utilities.permissions.enable_access_push_notification_title'),
        t('utilities.permissions.enable_access_push_notification_message'),
      )

const askForPermissions = async () => {
  // Stored before the first question, so an app that is closed halfway through still counts as
  // having asked.
  await asyncStore.setItem(SEEN_PERMISSIONS_DIALOG, 'true')

  const answers = new Map<PermissionKind, PermissionState>()
  // One at a time, so that a question appears only after the one before it was answered.
  for (const kind of forConsultation) answers.set(kind, await permissions.request(kind))

  const isAndroid = Platform.OS === 'android'
  // On iOS, notifications that are blocked alone open no alert and simply give false at the end.
  const blocked = (isAndroid ? forConsultation : forVideoRoom).filter(kind => answers.get(kind) === 'blocked')
  if (blocked.length > 0) {
    // Whether the owner went to the settings doesn't matter, as the check that follows reads the
    // present state.
    await openSettingsAlertFor(blocked)
    return areGranted(forConsultation)
  }
  // A refusal that can still be taken back does no harm: the call asks again.
  return isAndroid || answers.get('notifications') === 'granted'
}

/**
 * One shared object, so the hook gives the same reference on each render.
 */
const consultationPermissions = {
  askForPermissions,
  hasRequiredPermissions: () => areGranted(forConsultation),
  hasRequiredVideoRoomPermissions: () => areGranted(forVideoRoom),
}

/** What a video call with a vet needs. */
export const useConsultationPermissions = () => consultationPermissions

export const wasAskedForPermissions = async () => (await asyncStore.getItem(SEEN_PERMISSIONS_DIALOG)) === 'true'
