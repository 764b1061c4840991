import type { RouteEntry } from '~/packages/navigation'

export const PermissionsRoutes: RouteEntry[] = []
