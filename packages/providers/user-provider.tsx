import { Activity, createContext, useContext, type ReactNode } from 'react'
import { View } from 'react-native'
import { useGetUserQuery, type User } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useShowLoadFailure } from './use-show-load-failure'

export const UserContext = createContext<{ user: User; screenName: string } | undefined>(undefined)

/** Draws a screen once the owner's account is there. */
export const UserProvider = ({ children, screenName }: { children: ReactNode; screenName: string }) => {
  const { data: user, isError, isLoading, isUninitialized } = useGetUserQuery()
  useShowLoadFailure(isError)

  if (isLoading || isUninitialized)
    return (
      <View testID="UserLoader" style={tw`flex-1 bg-main`}>
        <LoadingSpinner fullScreen withFadeAnimation />
      </View>
    )
  if (!user && isError) return <View />
  if (!user) throw new Error(`[${screenName}] User is still missing!`)
  return (
    // After a failed reload the screen is hidden until the next one, with all that the owner typed.
    <Activity mode={isError ? 'hidden' : 'visible'}>
      <UserContext.Provider value={{ user, screenName }}>{children}</UserContext.Provider>
    </Activity>
  )
}

export const useUserContext = () => {
  const context = useContext(UserContext)
  if (!context) throw new Error('[useUserContext] must be used within an UserProvider')
  return context
}
