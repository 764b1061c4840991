export { DeveloperMenuRoutes } from './developer-menu-routes'
export { getDeveloperPage } from './developer-page'
