import type { Dispatch } from '@reduxjs/toolkit'
import { resetMixpanelUser } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { forgetDeviceTokens } from '~/packages/notifications'
import { appAnalytics } from '~/packages/platform/app-analytics'
import { customerMessaging } from '~/packages/platform/customer-messaging'
import { forgetFiles } from '~/packages/platform/kept-files'
import { push } from '~/packages/platform/push'
import { forgetOwnerEntries } from '~/packages/storage'
import { ownerSignedOut } from './owner-signed-out'

interface Store {
  dispatch: Dispatch
  getState: () => unknown
}

/** Every client keeps its answers in the store, under a name that stands beside them. */
const findClients = (state: object) =>
  new Set(
    Object.values(state).flatMap(
      (part: { config?: { reducerPath?: string } } | null) => part?.config?.reducerPath ?? [],
    ),
  )

const forgetInStore = ({ dispatch, getState }: Store) => {
  // Requests that are still running are broken off.
  findClients(getState() as object).forEach(client => dispatch({ type: `${client}/resetApiState` }))
  dispatch(ownerSignedOut())
}

const report = (error: unknown) => Sentry.captureException(error, { extra: { place: 'forgetOwner' } })

/** For the outside services the device is nobody's from now on. */
const forgetOutside = () => {
  resetMixpanelUser()
  Sentry.setUser(null)
  appAnalytics.setUserProperty('quilmar_user_id', null)
  customerMessaging.clearUser()
  push.clearNotifications().catch(report)
  // Without a network it is made up for later. Nobody waits for it: the owner is signed out already.
  forgetDeviceTokens().catch(report)
}

const forgetKeptFiles = () => {
  try {
    forgetFiles()
  } catch (error) {
    report(error)
  }
}

/** Forgets all that the application knows of an owner but their token. The market and the language stay. */
export const forgetOwner = async (store: Store) => {
  const entriesAreGone = forgetOwnerEntries()
  forgetInStore(store)
  forgetOutside()
  forgetKeptFiles()
  await entriesAreGone.catch(report)
}
