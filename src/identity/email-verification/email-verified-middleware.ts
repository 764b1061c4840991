import type { Middleware } from '@reduxjs/toolkit'
import { PET_SELECTOR_CONTROLLER, userApi } from '~/packages/service-access'
import { asyncStore } from '~/packages/storage'
import { verificationApiResetState } from '../phone-verification/verification-api'
import { EMAIL_VERIFICATION_REF_KEY, emailVerified, startedVerification } from './email-verification-slice'

const selectAccount = userApi.endpoints.getUser.select()

/** A check that can't be kept ends with the application; nothing else is lost. */
const ignore = () => {}

/**
 * Keeps the pending check for the next start. Once the new address is the owner's, all other answers of the service are
 * asked for again, since some depend on it.
 */
export const emailVerifiedMiddleware: Middleware = api => next => action => {
  if (startedVerification.match(action))
    asyncStore.setItem(EMAIL_VERIFICATION_REF_KEY, action.payload.verificationRef).catch(ignore)

  if (emailVerified.match(action)) {
    asyncStore.removeItem(EMAIL_VERIFICATION_REF_KEY).catch(ignore)
    const account = selectAccount(api.getState() as Parameters<typeof selectAccount>[0])
    api.dispatch(verificationApiResetState())
    // It was just asked for. Without it the open screens would be empty for a moment.
    if (account.isSuccess)
      api.dispatch(userApi.util.upsertQueryEntries([{ endpointName: 'getUser', arg: undefined, value: account.data }]))
    PET_SELECTOR_CONTROLLER.reselectAnimal?.()
  }
  return next(action)
}
