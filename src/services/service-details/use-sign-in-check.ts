import { useEffect, useState } from 'react'
import { Config } from '~/packages/constants'
import { startFrom } from '~/packages/navigation'
import { isSignedIn } from '~/packages/service-access'

/** A link may open the page for somebody who isn't signed in. After the sign-in the page opens again. */
export const useSignInCheck = (serviceId: number, countryId?: number) => {
  const [mayEnter, setMayEnter] = useState(false)

  useEffect(() => {
    let isOpen = true
    const check = async () => {
      const isKnown = await isSignedIn()
      if (!isOpen) return
      if (isKnown) setMayEnter(true)
      else startFrom('WelcomeScreen', { deeplinkRedirect: `${Config.APP_SCHEME}services/${serviceId}/${countryId}` })
    }
    void check()
    return () => {
      isOpen = false
    }
  }, [serviceId, countryId])

  return mayEnter
}
