import type { RouteEntry } from '~/packages/navigation'

export const TriageRoutes: RouteEntry[] = []
