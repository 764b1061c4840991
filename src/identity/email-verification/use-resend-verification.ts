import { useDispatch } from 'react-redux'
import { useResendVerificationMutation } from '../phone-verification/verification-api'
import { shouldShow, startedVerification } from './email-verification-slice'

export const useResendVerification = (verificationRef?: string) => {
  const dispatch = useDispatch()
  const [resendVerification, { data, isLoading }] = useResendVerificationMutation()

  const resend = async () => {
    if (!verificationRef) return
    const { data: resent } = await resendVerification({ verificationRef })
    // An old check may have run out: the new message belongs to another one.
    if (!resent?.verificationRef || resent.verificationRef === verificationRef) return
    dispatch(startedVerification({ verificationRef: resent.verificationRef }))
    dispatch(shouldShow(true))
  }

  return { resend, isResending: isLoading, emailVerified: data?.isActive === false }
}
