import { animalsApi, isRefused, isRequestFailure, userApi } from '~/packages/service-access'

const selectAccount = userApi.endpoints.getUser.select()
const selectPets = animalsApi.endpoints.getAnimalList.select()

type State = Parameters<typeof selectAccount>[0] & Parameters<typeof selectPets>[0]

/** The service has said that the owner must sign in anew. Nothing else does, least of all a weak line. */
export const isTokenRefused = (state: unknown) => {
  const { error } = selectAccount(state as State)
  return isRequestFailure(error) && [401, 403].includes(error.status as number)
}

/** The account was asked for in vain, and nobody knows yet what the service says of it. */
export const isAccountMissing = (state: unknown) => {
  const { isError, data, error } = selectAccount(state as State)
  return isError && !data && !isTokenRefused(state) && !isRefused(error)
}

/** All that the onboarding is decided on has arrived. */
export const isOwnerKnown = (state: unknown) =>
  selectAccount(state as State).isSuccess && selectPets(state as State).isSuccess
