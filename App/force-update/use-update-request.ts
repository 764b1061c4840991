import { useAppSelector } from '../store/store'
import { getForceUpgradeAppLock, getForceUpgradeAppSoftLock } from './force-update-slice'

/** What the service asks for. A call that is being answered goes first: nothing may cover the vet. */
const useUnlessInCall = <Request>(request: Request) => {
  const isInCall = useAppSelector(({ call }) => !!call.currentCall?.answered)
  return isInCall ? undefined : request
}

export const useHardRequest = () => useUnlessInCall(useAppSelector(getForceUpgradeAppLock))
export const useSoftRequest = () => useUnlessInCall(useAppSelector(getForceUpgradeAppSoftLock))
