import type { RouteEntry } from '~/packages/navigation'

export const LookupRoutes: RouteEntry[] = []
