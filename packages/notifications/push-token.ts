import { useEffect } from 'react'
import { Platform } from 'react-native'
import { useSelector } from 'react-redux'
import { appId } from '~/packages/analytics'
import { Config } from '~/packages/constants'
import { onNetworkReturn } from '~/packages/platform/network'
import { push } from '~/packages/platform/push'
import { _getSelectedCountry, getHttpClient, useGetUserQueryState, userToken } from '~/packages/service-access'
import { areFormerTokensLeft, deleteFormerTokens } from './former-tokens'

const version = Platform.select({
  ios: Config.APPSTORE_VERSION_NAME,
  android: Config.PLAYSTORE_VERSION_NAME,
  default: '',
})

/** Where the service reaches this device: `push` for messages, `voip` for an iPhone's calls. */
export const saveDeviceToken = async (tokenType: 'push' | 'voip', token: string, countryId?: number) => {
  const client = getHttpClient(countryId).setAuthHeader((await userToken.get()) || '')
  await client.makeRequest({
    url: '/api/v2/push-notifications/token',
    method: 'PUT',
    data: { tokenType, bundleId: appId, version, device: Platform.OS, token },
  })
}

/** Tells the service of the owner's market where this device can be reached. */
export const useSavePushToken = () => {
  // `currentData`, not `data`: that one outlives the sign-out.
  const { currentData: user } = useGetUserQueryState()
  const countryId = useSelector(_getSelectedCountry)?.id

  useEffect(() => {
    if (!user) return
    let isSignedIn = true
    const register = async () => {
      await deleteFormerTokens() // or this owner would get the messages of the last one
      const token = await push.getToken()
      if (token && isSignedIn) await saveDeviceToken('push', token, countryId)
    }
    // A failure is no matter for the owner: the next start tells the service again.
    const tryToRegister = () => void register().catch(() => {})

    tryToRegister()
    const stops = [push.onTokenRefresh(tryToRegister), onNetworkReturn(() => areFormerTokensLeft() && tryToRegister())]
    return () => {
      isSignedIn = false
      stops.forEach(stop => stop())
    }
  }, [user, countryId])
}

export const PushToken = () => {
  useSavePushToken()
  return null
}
