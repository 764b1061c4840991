import { createListenerMiddleware } from '@reduxjs/toolkit'
import { setupMixpanelProperties } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { appAnalytics } from '~/packages/platform/app-analytics'
import { customerMessaging } from '~/packages/platform/customer-messaging'
import { md5 } from '~/packages/platform/signatures'
import type { User } from './user'
import { getUserIsFulfilled } from './user-api'

/** Tells the outside services whose device this is. Customer messaging knows owners by the digest of their address. */
const identify = ({ uuid, email, countryId }: Partial<User>) => {
  appAnalytics.setUserProperty('quilmar_user_id', uuid || 'undefined')
  if (email) void md5(email.toLowerCase().trim()).then(digest => customerMessaging.changeUser(digest))
  Sentry.setUser(uuid ? { id: uuid, email } : null)
  setupMixpanelProperties({ userUuid: uuid, userCountryId: countryId })
}

export const userUuidListener = createListenerMiddleware()
userUuidListener.startListening({ matcher: getUserIsFulfilled, effect: ({ payload }) => identify(payload) })
