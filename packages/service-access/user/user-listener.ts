import { createAction, createListenerMiddleware } from '@reduxjs/toolkit'
import { setupMixpanelProperties } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { appAnalytics } from '~/packages/platform/app-analytics'
import { customerMessaging } from '~/packages/platform/customer-messaging'
import { md5 } from '~/packages/platform/signatures'
import { getOwnerOfEntries, persistUserUUID } from './persisted-uuid'
import type { User } from './user'
import { getUserIsFulfilled, userApi } from './user-api'

/** The account that was loaded isn't that of the owner whom the device knows. At this all of the former one goes. */
export const ownerChanged = createAction('ownerChanged')

/** Tells the outside services whose device this is. Customer messaging knows owners by the digest of their address. */
const identify = ({ uuid, email, countryId }: Partial<User>) => {
  appAnalytics.setUserProperty('quilmar_user_id', uuid || 'undefined')
  if (email) void md5(email.toLowerCase().trim()).then(digest => customerMessaging.changeUser(digest))
  Sentry.setUser(uuid ? { id: uuid, email } : null)
  setupMixpanelProperties({ userUuid: uuid, userCountryId: countryId })
}

export const userUuidListener = createListenerMiddleware()
userUuidListener.startListening({
  matcher: getUserIsFulfilled,
  effect: async ({ payload: account }, { dispatch }) => {
    // Only then the request is over; before, it would be broken off with those of the former owner.
    await Promise.resolve()

    const formerUuid = getOwnerOfEntries()
    if (account.uuid && formerUuid && account.uuid !== formerUuid) {
      dispatch(ownerChanged())
      dispatch(userApi.util.upsertQueryEntries([{ endpointName: 'getUser', arg: undefined, value: account }]))
    }
    if (account.uuid) persistUserUUID(account.uuid)
    identify(account)
  },
})
