import { useCallback } from 'react'
import { AppState } from 'react-native'
import { useVisitEffect } from '~/packages/navigation'
import { useLazyCheckVerificationQuery } from '../phone-verification/verification-api'
import type { EmailVerificationState } from './email-verification-slice'

/** Asks about a pending verification each time the owner comes back to the screen, or to the application with it open. */
export const useCheckVerification = ({ shouldShow, verificationRef }: EmailVerificationState) => {
  const [checkVerification, { currentData, isError }] = useLazyCheckVerificationQuery()

  useVisitEffect(
    useCallback(() => {
      if (!shouldShow || !verificationRef) return
      const check = () => void checkVerification(verificationRef)
      check()
      const subscription = AppState.addEventListener('change', state => state === 'active' && check())
      return () => subscription.remove()
    }, [checkVerification, shouldShow, verificationRef]),
  )

  return { hasData: !!currentData, emailVerified: currentData?.isActive === false, isError }
}
