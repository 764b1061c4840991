import type { UnknownAction } from '@reduxjs/toolkit'
import { COUNTRY_DETAILS } from '~/packages/constants'
import { setCountry, setSelectedAnimal, setUser } from '~/packages/service-access'
import { createMockAnimal } from '~/packages/service-access/fixtures'
import { ownerSignedOut } from '~/src/identity'
import { rootReducer } from './root-reducer'

test('at a sign-out everything is forgotten but the market', () => {
  const fresh = rootReducer(undefined, { type: 'start' })
  const actions: UnknownAction[] = [
    setCountry(COUNTRY_DETAILS.NO),
    setSelectedAnimal(createMockAnimal()),
    setUser({ isSignUp: true }),
  ]
  const used = actions.reduce(rootReducer, fresh)
  expect(rootReducer(used, ownerSignedOut())).toEqual({ ...fresh, country: used.country })
})
