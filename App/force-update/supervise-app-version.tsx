import { UpdateInfo } from './update-info'
import { useHardRequest } from './use-update-request'

/** Stands in place of the screens once the service no longer works with this version. */
export const SuperviseAppVersion = () => {
  const request = useHardRequest()
  return request ? <UpdateInfo request={request} testId="SuperviseAppVersion" /> : null
}
