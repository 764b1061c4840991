export { contentCardsReducers } from './content-cards-slice'
export { HomeRoutes } from './home-routes'
export { HomeScreen } from './home-screen'
