import { createListenerMiddleware } from '@reduxjs/toolkit'
import { appAnalytics } from '~/packages/platform/app-analytics'
import { animalsApi, getAnimalsIsFulfilled } from './animals-api'

type AnimalsState = Parameters<ReturnType<typeof animalsApi.endpoints.getAnimalList.select>>[0]

/** Tells app analytics whether the owner has a pet, each time one was loaded. */
export const petRegisteredListener = createListenerMiddleware()
petRegisteredListener.startListening({
  matcher: getAnimalsIsFulfilled,
  effect: (_action, api) => {
    const { data: animals } = animalsApi.endpoints.getAnimalList.select()(api.getState() as AnimalsState)
    if (animals) appAnalytics.setUserProperty('pet_registered', String(animals.length > 0))
  },
})
