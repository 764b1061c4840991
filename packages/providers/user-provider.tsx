import { createContext, useContext, type ReactNode } from 'react'
import { useGetUserQuery, type User } from '~/packages/service-access'
import { WhenLoaded } from './when-loaded'

export const UserContext = createContext<{ user: User; screenName: string } | undefined>(undefined)

/** Draws a screen once the owner's account is there. */
export const UserProvider = ({ children, screenName }: { children: ReactNode; screenName: string }) => (
  <WhenLoaded<User> name="User" screenName={screenName} request={useGetUserQuery()}>
    {user => <UserContext.Provider value={{ user, screenName }}>{children}</UserContext.Provider>}
  </WhenLoaded>
)

export const useUserContext = () => {
  const context = useContext(UserContext)
  if (!context) throw new Error('[useUserContext] must be used within an UserProvider')
  return context
}
