import { useEffect, useState } from 'react'
import { Config } from '~/packages/constants'
import { startFrom } from '~/packages/navigation'
import { userToken } from '~/packages/service-access'

/** A link may open the page for somebody who isn't signed in. After the sign-in the page opens again. */
export const useSignInCheck = (serviceId: number, countryId?: number) => {
  const [isSignedIn, setIsSignedIn] = useState(false)

  useEffect(() => {
    let isOpen = true
    const check = async () => {
      const token = await userToken.get()
      if (!isOpen) return
      if (token && token.length > 2) setIsSignedIn(true)
      else startFrom('WelcomeScreen', { deeplinkRedirect: `${Config.APP_SCHEME}services/${serviceId}/${countryId}` })
    }
    void check()
    return () => {
      isOpen = false
    }
  }, [serviceId, countryId])

  return isSignedIn
}
