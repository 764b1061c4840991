export {
  BottomSheetOverrideEnvironmentValueScreen,
  DeveloperMenu,
  DeveloperMenuRoutes,
  DeveloperMenuScreens,
  DeveloperMenuSheetPages,
} from './developer-menu-routes'
export { getDeveloperPage } from './developer-page'
