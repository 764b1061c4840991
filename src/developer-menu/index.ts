export { DeveloperMenuRoutes, DeveloperMenuSheetPages } from './developer-menu-routes'
export { getDeveloperPage } from './developer-page'
