import { isDevelopment } from '~/packages/constants'
import { lazyScreen, type RouteEntry } from '~/packages/navigation'

export const DeveloperMenuRoutes: RouteEntry[] = isDevelopment()
  ? [
      {
        name: 'UiGallery',
        component: lazyScreen(async () => (await import('./ui-gallery/ui-gallery')).UiGallery),
        options: { headerShown: false },
      },
    ]
  : []
