import { useCallKit } from './use-call-kit'
import { useVoipToken } from './use-voip-token'

/** The vet's calls on an iPhone. */
export const CallKit = () => {
  useCallKit()
  useVoipToken()
  return null
}
