import type { RouteEntry } from '~/packages/navigation'

export const DeveloperMenuRoutes: RouteEntry[] = []
