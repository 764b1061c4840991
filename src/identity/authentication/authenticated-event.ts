import { jwtDecode } from 'jwt-decode'
import { handleEventTracker, sendEventAdjust } from '~/packages/analytics'

interface AuthTokenClaims {
  loginMethod?: string
  /** The electronic identification behind "assently". */
  assentlyProvider?: string
}

/** How the owner proved who they are, in the words of analytics. Throws when the token can't be read. */
export const getAuthMethod = (token: string) => {
  const { loginMethod, assentlyProvider } = jwtDecode<AuthTokenClaims>(token)
  switch (loginMethod) {
    case 'bankid':
    case 'email':
      return loginMethod
    case 'assently':
      return assentlyProvider
    case 'phone':
      return 'phone_number'
    case 'password':
      return 'email'
    default:
      return ''
  }
}

export const sendAuthenticatedEvent = (isSignUp: boolean, token: string) => {
  const loginMethod = getAuthMethod(token)
  if (isSignUp) {
    handleEventTracker('sign_up_complete')
    sendEventAdjust('register')
  } else {
    sendEventAdjust('login')
    handleEventTracker('login_complete', { login_method: loginMethod })
  }
}
