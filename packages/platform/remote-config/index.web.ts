import { localService } from '../local-service'
import { plainRemoteConfig } from './plain-values'

export const remoteConfig = plainRemoteConfig(async () => {
  const answer = await fetch(`${localService}/remote-config`)
  if (!answer.ok) throw new Error(`Remote configuration: status ${answer.status}`)
  return (await answer.json()) as Record<string, string>
})
