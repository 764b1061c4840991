/*
 * Derives the permission types from the platform's `check`, and tells whether kinds are granted
 * right now.
 */
import { permissions } from '~/packages/platform/permissions'

export type PermissionKind = Parameters<typeof permissions.check>[0]
export type PermissionState = Awaited<ReturnType<typeof permissions.check>>

export const isGranted = async (kind: PermissionKind) => (await permissions.check(kind)) === 'granted'

/**
 * An empty list counts as granted.
 */
export const areGranted = async (kinds: PermissionKind[]) =>
  (await Promise.all(kinds.map(isGranted))).every(granted => granted)
