import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { colors, featureConfigurations } from '~/packages/theme'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ServiceDetailsScreen: { serviceId: number; countryId?: string; resetToHomeOnBack?: boolean }
    }
  }
}

export const ServiceDetailsScreen = lazyScreen(
  async () => (await import('./service-details/service-details-screen')).ServiceDetailsScreen,
)

/** The cases have it in their route table. */
export const MediaPreview = lazyScreen(async () => (await import('./media/media-preview')).MediaPreview)

export const ServicesRoutes: RouteEntry[] = [
  {
    name: 'ServiceDetailsScreen',
    component: ServiceDetailsScreen,
    options: ({ route }) =>
      createHeader({
        showBackButton: true,
        headerBackground: colors[featureConfigurations.serviceDetailsScreen.headerColor],
        resetToHomeOnBack: (route.params as ReactNavigation.RootParamList['ServiceDetailsScreen']).resetToHomeOnBack,
      }),
  },
]
