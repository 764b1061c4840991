import type { RouteEntry } from '~/packages/navigation'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ServiceDetailsScreen: { serviceId: number; countryId?: string; resetToHomeOnBack?: boolean }
    }
  }
}

export const ServicesRoutes: RouteEntry[] = []
