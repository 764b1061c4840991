export type PermissionKind = 'camera' | 'microphone' | 'notifications' | 'photos'

/** denied: may be asked for. blocked: only the system's settings can grant it. */
export type PermissionState = 'granted' | 'denied' | 'blocked'

/**
 * What the system needs no permission for counts as granted, and so does a limited grant. Ask for one kind after the
 * other: the system shows one question at a time.
 */
export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionState>
  request(kind: PermissionKind): Promise<PermissionState>
  /** Opens the application's page in the system's settings; a browser has none. */
  openSettings(): Promise<void>
}
