import { createListenerMiddleware } from '@reduxjs/toolkit'
import { getIsSignUp, ownerChanged, setUser } from '~/packages/service-access'
import { MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, storage } from '~/packages/storage'
import { UNFINISHED_SIGN_UP } from '../authentication/use-finish-sign-up'
import { getPreselectedPartnerId, setPreselectedPartnerId } from '../onboarding/onboarding-flow-slice'
import { forgetOwner } from './forget-owner'

type State = Parameters<typeof getIsSignUp>[0] & Parameters<typeof getPreselectedPartnerId>[0]

const entriesOfSignIn = [MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, UNFINISHED_SIGN_UP]

/**
 * Whoever signs in on a phone where another owner never signed out finds nothing of theirs. What the new owner's own
 * sign-in has left behind came before their account, and stays.
 */
export const ownerChangeListener = createListenerMiddleware()
ownerChangeListener.startListening({
  actionCreator: ownerChanged,
  effect: async (_, store) => {
    const state = store.getState() as State
    const isSignUp = getIsSignUp(state)
    const partnerId = getPreselectedPartnerId(state)
    const entries = entriesOfSignIn.map(key => ({ key, text: storage.getString(key) }))

    const isForgotten = forgetOwner(store)
    store.dispatch(setUser({ isSignUp }))
    if (partnerId !== null) store.dispatch(setPreselectedPartnerId(partnerId))
    for (const { key, text } of entries) if (text) storage.set(key, text)
    await isForgotten
  },
})
