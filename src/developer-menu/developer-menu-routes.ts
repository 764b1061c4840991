/*
 * Connects the developer menu with the app's navigation: the parameters of its routes, the screens
 * behind them, and the lists that are exported. Each screen is wrapped in `lazyScreen` with a
 * dynamic import, so none of their modules is imported statically here. `menuRoutes` is the common
 * source of the screen names and the routes. The gallery joins the routes only in development
 * builds, and the page for the bottom sheet has a list of its own.
 */
import { isDevelopment } from '~/packages/constants'
import { createHeader, lazyScreen, type RouteEntry, type SheetPage } from '~/packages/navigation'
import { colors } from '~/packages/theme'

/** False where the menu was opened from the welcome screen: nobody is signed in. */
type OpenedBy = { isLoggedIn?: boolean } | undefined

/**
 * These declarations merge into the global interfaces and exist for the type checker alone. A name
 * here has to agree with the route entry below, or the typed parameters belong to a route that
 * isn't there.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UiGallery: undefined
      /**
       * The type includes `undefined`, so the menu can also be opened without parameters.
       */
      DeveloperMenu: OpenedBy
      DeveloperMenuCheckEnvConfig: undefined
      DeveloperMenuCheckFeatureConfig: undefined
      DeveloperMenuCheckRemoteConfig: undefined
      DeveloperMenuGenerateTestUsers: OpenedBy
      DeveloperMenuGenerateAnimals: undefined
      DeveloperMenuEditUserToken: undefined
      DeveloperMenuSwitchLanguage: undefined
      DeveloperMenuAddBrazeContentCards: undefined
      DeveloperMenuCharts: undefined
      DeveloperMenuCheckDesignTokens: undefined
      DeveloperMenuCheckDesignIcons: undefined
    }
    // Pages of a bottom sheet have a separate list of parameters; this one needs both the label
    // and the current value.
    interface SheetParamList {
      DevMenuOverrideEnvironmentValue: { label: string; currentValue: string }
    }
  }
}

/**
 * The import yields the whole module, so the named component is picked from it. The other screens
 * follow the same pattern.
 */
export const DeveloperMenu = lazyScreen(async () => (await import('./menu/developer-menu')).DeveloperMenu)

const GenerateTestUsers = lazyScreen(
  async () => (await import('./test-data/developer-menu-generate-test-users')).DeveloperMenuGenerateTestUsers,
)
const GenerateAnimals = lazyScreen(
  async () => (await import('./test-data/developer-menu-generate-animals')).DeveloperMenuGenerateAnimals,
)

const CheckEnvConfig = lazyScreen(
  async () => (await import('./overrides/developer-menu-check-env-config')).DeveloperMenuCheckEnvConfig,
)
const CheckFeatureConfig = lazyScreen(
  async () => (await import('./overrides/developer-menu-check-feature-config')).DeveloperMenuCheckFeatureConfig,
)
const CheckRemoteConfig = lazyScreen(
  async () => (await import('./overrides/developer-menu-check-remote-config')).DeveloperMenuCheckRemoteConfig,
)
const EditUserToken = lazyScreen(
  async () => (await import('./overrides/developer-menu-edit-user-token')).DeveloperMenuEditUserToken,
)
const SwitchLanguage = lazyScreen(
  async () => (await import('./overrides/developer-menu-switch-language')).DeveloperMenuSwitchLanguage,
)
/**
 * Used in the list of sheet pages at the end and not in `menuRoutes`, so it is no screen of the
 * menu.
 */
export const BottomSheetOverrideEnvironmentValueScreen = lazyScreen(
  async () =>
    (await import('./overrides/bottom-sheet-override-environment-value-screen'))
      .BottomSheetOverrideEnvironmentValueScreen,
)

const AddBrazeContentCards = lazyScreen(
  async () =>
    (await import('./content-cards/developer-menu-add-braze-content-cards')).DeveloperMenuAddBrazeContentCards,
)

const Charts = lazyScreen(async () => (await import('./galleries/developer-menu-charts')).DeveloperMenuCharts)
const CheckDesignTokens = lazyScreen(
  async () => (await import('./galleries/developer-menu-check-design-tokens')).DeveloperMenuCheckDesignTokens,
)
const CheckDesignIcons = lazyScreen(
  async () => (await import('./galleries/developer-menu-check-design-icons')).DeveloperMenuCheckDesignIcons,
)

/**
 * Every route in `menuRoutes` gets a back button this way. The background is `colors.main` unless
 * another is passed, as the screens for design tokens and icons do with `colors.light`.
 */
const header = (title: string, headerBackground = colors.main) =>
  createHeader({ title, showBackButton: true, headerBackground })

/**
 * With `satisfies` the entries are checked against `RouteEntry` while the array keeps its inferred
 * type, which an annotation would replace.
 */
const menuRoutes = [
  { name: 'DeveloperMenu', component: DeveloperMenu, options: header('Developer Menu') },
  {
    name: 'DeveloperMenuCheckEnvConfig',
    component: CheckEnvConfig,
    options: header('Check Environment Configuration'),
  },
  {
    name: 'DeveloperMenuCheckFeatureConfig',
    component: CheckFeatureConfig,
    options: header('Check Feature Configuration'),
  },
  { name: 'DeveloperMenuCheckRemoteConfig', component: CheckRemoteConfig, options: header('Check Remote Config') },
  { name: 'DeveloperMenuGenerateTestUsers', component: GenerateTestUsers, options: header('Generate Test Users') },
  { name: 'DeveloperMenuGenerateAnimals', component: GenerateAnimals, options: header('Generate Animals') },
  { name: 'DeveloperMenuEditUserToken', component: EditUserToken, options: header('Edit user token') },
  { name: 'DeveloperMenuSwitchLanguage', component: SwitchLanguage, options: header('Switch app language') },
  {
    name: 'DeveloperMenuAddBrazeContentCards',
    component: AddBrazeContentCards,
    options: header('Braze Content Cards'),
  },
  { name: 'DeveloperMenuCharts', component: Charts, options: header('Check Charts') },
  {
    name: 'DeveloperMenuCheckDesignTokens',
    component: CheckDesignTokens,
    options: header('Check Design Tokens', colors.light),
  },
  {
    name: 'DeveloperMenuCheckDesignIcons',
    component: CheckDesignIcons,
    options: header('Check Design Icons', colors.light),
  },
] satisfies RouteEntry[]

/**
 * Taken from `menuRoutes`, so a new entry there is included by itself, whereas `UiGallery` is
 * missing here even in development builds.
 */
export const DeveloperMenuScreens = menuRoutes.map(({ name }) => name)

/**
 * Kept out of `menuRoutes` because it is added on a condition. It is the one route here that hides
 * the header, so it gets no title or back button from `header`.
 */
const galleryOfTheKit: RouteEntry = {
  name: 'UiGallery',
  component: lazyScreen(async () => (await import('./ui-gallery/ui-gallery')).UiGallery),
  options: { headerShown: false },
}

/** In every build, though only development builds lead there. */
export const DeveloperMenuRoutes: RouteEntry[] = isDevelopment() ? [...menuRoutes, galleryOfTheKit] : menuRoutes

/** The pages that this feature shows in a bottom sheet. */
export const DeveloperMenuSheetPages: SheetPage[] = [
  { name: 'DevMenuOverrideEnvironmentValue', component: BottomSheetOverrideEnvironmentValueScreen },
]
