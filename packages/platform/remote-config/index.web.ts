/*
 * Gets all values from the local service as one JSON object of texts.
 */
import { localService } from '../local-service'
import { networkFetch } from '../network-fetch'
import { plainRemoteConfig } from './plain-values'

export const remoteConfig = plainRemoteConfig(async () => {
  const answer = await networkFetch(`${localService}/remote-config`)
  // Throwing here leaves the values of an earlier fetch in place.
  if (!answer.ok) throw new Error(`Remote configuration: status ${answer.status}`)
  return (await answer.json()) as Record<string, string>
})
