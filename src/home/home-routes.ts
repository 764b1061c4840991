import type { RouteEntry } from '~/packages/navigation'

export const HomeRoutes: RouteEntry[] = []
