export { DeveloperMenuRoutes } from './developer-menu-routes'
