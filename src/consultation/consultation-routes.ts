import type { RouteEntry } from '~/packages/navigation'

export const ConsultationRoutes: RouteEntry[] = []
