import { useEffect, useRef } from 'react'
import { userToken } from '~/packages/service-access'
import { useLogout } from './use-logout'

/** Whoever signs out in one tab of the browser is signed out in all of them. */
export const OtherTabs = () => {
  const logout = useRef(useLogout())
  useEffect(() => userToken.onRemovedElsewhere(() => void logout.current()), [])
  return null
}
