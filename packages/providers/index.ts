export { AnimalContext, AnimalProvider, useAnimalContext } from './animal-provider'
export { UserContext, UserProvider, useUserContext } from './user-provider'
