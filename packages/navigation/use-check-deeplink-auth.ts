import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { checkUserAuth } from './check-user-auth'

/** Links open some screens also for who isn't signed in: they are led to the sign-in. */
export const useCheckDeeplinkAuth = () => {
  const navigation = useNavigation()
  const [isLoading, setIsLoading] = useState(true)

  useEffect(() => {
    void checkUserAuth(navigation).then(isSignedIn => isSignedIn && setIsLoading(false))
  }, [navigation])
  return { isLoading }
}
