/*
 * Translates the browser's words for permissions into the application's three states. A request
 * first shows the browser's question, where there is one, and then reads the state through
 * `check`, whatever the question itself returned.
 */
import type { PermissionKind, Permissions, PermissionState } from './types'

/**
 * `prompt` comes from the Permissions API and `default` from notifications; both mean that the
 * owner hasn't decided.
 */
const states = { granted: 'granted', prompt: 'denied', default: 'denied', denied: 'blocked' } as const

const check = async (kind: PermissionKind): Promise<PermissionState> => {
  if (kind === 'photos') return 'granted' // the browser's file picker
  if (kind === 'notifications') return 'Notification' in window ? states[Notification.permission] : 'blocked'
  const { state } = await navigator.permissions.query({ name: kind })
  return states[state]
}

const show = async (kind: 'camera' | 'microphone') => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: kind === 'camera', audio: kind === 'microphone' })
  // The stream was opened only to raise the question. Unless its tracks are stopped, the camera or
  // microphone stays on.
  stream.getTracks().forEach(track => track.stop())
}

export const permissions: Permissions = {
  check,
  request: async kind => {
    if (kind === 'notifications' && 'Notification' in window) await Notification.requestPermission()
    // A browser asks when the camera is first used. Its refusal is an answer too.
    if (kind === 'camera' || kind === 'microphone') await show(kind).catch(() => {})
    return check(kind)
  },
  openSettings: () => Promise.resolve(),
}
