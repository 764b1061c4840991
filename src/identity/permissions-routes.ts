/*
 * Declares the two permission screens as routes. Their modules are imported lazily, and their
 * parameters are added to the global navigation types, so calls to navigate can be checked.
 */
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { colors } from '~/packages/theme'

const PrePermissionsScreen = lazyScreen(
  async () => (await import('./permissions/pre-permissions-screen')).PrePermissionsScreen,
)
const SetPermissionsScreen = lazyScreen(
  async () => (await import('./permissions/set-permissions-screen')).SetPermissionsScreen,
)

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PrePermissionsScreen: { onboarding?: boolean } | undefined
      /**
       * The route is called `SetPermissions`, without the `Screen` of its component; this key and
       * the `name` below must stay the same.
       */
      SetPermissions: { appointmentChannel?: string; isAnimalIncomplete?: boolean } | undefined
    }
  }
}

export const PermissionsRoutes: RouteEntry[] = [
  {
    name: 'PrePermissionsScreen',
    component: PrePermissionsScreen,
    options: createHeader({ showBackButton: true, headerBackground: colors.main }),
  },
  { name: 'SetPermissions', component: SetPermissionsScreen, options: { headerShown: false } },
]
