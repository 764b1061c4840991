import type { RouteEntry } from '~/packages/navigation'

export const BookingRoutes: RouteEntry[] = []
