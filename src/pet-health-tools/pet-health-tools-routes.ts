import type { RouteEntry } from '~/packages/navigation'

export const PetHealthToolsRoutes: RouteEntry[] = []
