/*
 * Gives components the onboarding flow slice without selectors or actions of their own. Both
 * values are subscribed to, so a component that uses the hook renders again when either changes.
 */
import { useDispatch, useSelector } from 'react-redux'
import {
  clearIsSignUp,
  clearPreselectedPartnerId,
  getIsSignUp,
  getPreselectedPartnerId,
  setIsSignUp,
  setPreselectedPartnerId,
} from './onboarding-flow-slice'

/** What the steps of the onboarding know of the sign-in that led to them. */
export const useOnboardingFlow = () => {
  const dispatch = useDispatch()
  return {
    isSignUp: useSelector(getIsSignUp),
    preselectedPartnerId: useSelector(getPreselectedPartnerId),
    // `void` drops the action that `dispatch` returns, so callers get nothing back.
    setIsSignUp: (value: boolean) => void dispatch(setIsSignUp(value)),
    clearIsSignUp: () => void dispatch(clearIsSignUp()),
    setPreselectedPartnerId: (id: number) => void dispatch(setPreselectedPartnerId(id)),
    clearPreselectedPartnerId: () => void dispatch(clearPreselectedPartnerId()),
  }
}
