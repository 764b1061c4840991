import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useVisitEffect } from '~/packages/navigation'
import { useUser } from '~/packages/service-access'
import { emailVerified, selectState, shouldShow } from './email-verification-slice'
import { useCheckVerification } from './use-check-verification'
import { useResendVerification } from './use-resend-verification'

/** Follows a new e-mail address until the owner has confirmed it. */
export const usePendingEmail = () => {
  const dispatch = useDispatch()
  const { refetchUser } = useUser()
  const state = useSelector(selectState)
  const check = useCheckVerification(state)
  const { resend, isResending, ...resent } = useResendVerification(state.verificationRef)
  const isOver = !!state.verificationRef && (check.emailVerified || resent.emailVerified)

  // The notice about the message has been left, in whichever way.
  useFocusEffect(useCallback(() => void dispatch(shouldShow(true)), [dispatch]))

  // Only here: the end empties the caches, on which a booking that was begun meanwhile would stand.
  useVisitEffect(
    useCallback(() => {
      if (!isOver) return
      let isVisited = true
      const end = () => {
        if (isVisited) dispatch(emailVerified())
      }
      refetchUser().then(end, end)
      return () => {
        isVisited = false
      }
    }, [isOver, refetchUser, dispatch]),
  )

  return {
    isPending: !!state.verificationRef && state.shouldShow && check.hasData && !check.isError && !isOver,
    resend,
    isResending,
  }
}
