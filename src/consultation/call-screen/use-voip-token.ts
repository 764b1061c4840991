import { useEffect, useState } from 'react'
import { deleteFormerTokens, saveDeviceToken } from '~/packages/notifications'
import { callScreen } from '~/packages/platform/calls'
import { useCountry, useGetUserQueryState } from '~/packages/service-access'

/** Tells the service where the owner's iPhone can be rung. */
export const useVoipToken = () => {
  const [token, setToken] = useState<string>()
  // `currentData`, not `data`: that one outlives the sign-out.
  const { currentData: user } = useGetUserQueryState()
  const { selectedCountryId: countryId } = useCountry()
  const ownerUuid = user?.uuid

  // Asked for anew for each owner: with the last one went their token.
  useEffect(() => {
    if (!ownerUuid) return
    let stop: (() => void) | undefined
    let isSignedIn = true
    const listen = () => {
      if (isSignedIn) stop = callScreen.onToken(setToken)
    }
    deleteFormerTokens().then(listen, () => {})
    return () => {
      isSignedIn = false
      stop?.()
      setToken(undefined)
    }
  }, [ownerUuid])

  // The next change tells the service again, or the next start.
  useEffect(() => {
    if (token && user) saveDeviceToken('voip', token, countryId).catch(() => {})
  }, [token, user, countryId])
}
