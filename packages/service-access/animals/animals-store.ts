import { animalSlice } from './animal-slice'
import { animalsApi } from './animals-api'
import { petRegisteredListener } from './pet-registered-listener'

export const animalsApiReducers = {
  [animalsApi.reducerPath]: animalsApi.reducer,
  [animalSlice.name]: animalSlice.reducer,
}
export const animalsApiMiddleware = [animalsApi.middleware, petRegisteredListener.middleware]
