import { isDevelopment } from '~/packages/constants'
import { lazyScreen, type RouteEntry, type SheetPage } from '~/packages/navigation'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UiGallery: undefined
      DeveloperMenu: { isLoggedIn?: boolean } | undefined
      DeveloperMenuCheckEnvConfig: undefined
      DeveloperMenuCheckFeatureConfig: undefined
      DeveloperMenuCheckRemoteConfig: undefined
      DeveloperMenuGenerateTestUsers: { isLoggedIn?: boolean } | undefined
      DeveloperMenuGenerateAnimals: undefined
      DeveloperMenuEditUserToken: undefined
      DeveloperMenuSwitchLanguage: undefined
      DeveloperMenuAddBrazeContentCards: undefined
      DeveloperMenuCharts: undefined
      DeveloperMenuCheckDesignTokens: undefined
      DeveloperMenuCheckDesignIcons: undefined
    }
    interface SheetParamList {
      DevMenuOverrideEnvironmentValue: { label: string; currentValue: string }
    }
  }
}

export const DeveloperMenuRoutes: RouteEntry[] = isDevelopment()
  ? [
      {
        name: 'UiGallery',
        component: lazyScreen(async () => (await import('./ui-gallery/ui-gallery')).UiGallery),
        options: { headerShown: false },
      },
    ]
  : []

/** The pages that this feature shows in a bottom sheet. */
export const DeveloperMenuSheetPages: SheetPage[] = []
