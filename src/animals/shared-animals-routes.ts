import type { RouteEntry } from '~/packages/navigation'

export const SharedAnimalsRoutes: RouteEntry[] = []
