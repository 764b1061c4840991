import type { RouteEntry } from '~/packages/navigation'

export const ServicesRoutes: RouteEntry[] = []
