import { wasTold } from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { usePostCompleteSignupMutation } from './signup-api'

/** Noted from the first token of a new owner until the service knows that they have signed up. */
export const UNFINISHED_SIGN_UP = 'UNFINISHED_SIGN_UP'

/** Tells the service of a new owner, once. What a lost network or the end of the application prevents is made up for. */
export const useFinishSignUp = () => {
  const [completeSignup] = usePostCompleteSignupMutation()

  return async () => {
    if (!storage.getBoolean(UNFINISHED_SIGN_UP)) return
    const { error } = await completeSignup()
    if (!wasTold(error)) storage.delete(UNFINISHED_SIGN_UP)
  }
}
