export { HomeRoutes, HomeScreen } from './home-routes'
