import { jwtDecode, type JwtPayload } from 'jwt-decode'
import { Sentry } from '~/packages/monitoring'
import { signHs256 } from '~/packages/platform/signatures'
import { userToken } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'

const LIFETIME_SECONDS = 60

const readClaims = (token: string) => {
  try {
    return token.split('.').length === 3 ? jwtDecode<JwtPayload>(token) : undefined
  } catch {
    return undefined
  }
}

/** A copy of the owner's token that is worth nothing a minute later, so it may stand in an address. */
export const shortTermTokenGenerator = async () => {
  const token = await userToken.get()
  const claims = token && readClaims(token)
  if (!claims) return null
  const iat = Math.round(Date.now() / 1000)
  const ownTimes = { quilmarIat: claims.iat, quilmarExp: claims.exp }
  try {
    return await signHs256({ ...claims, iat, exp: iat + LIFETIME_SECONDS, ...ownTimes }, token)
  } catch (error) {
    Sentry.captureException(error, { extra: { place: 'shortTermTokenGenerator' } })
    return null
  }
}

/** On the service's own web sites the owner is signed in at once. */
export const withShortTermToken = async (link: string) => {
  const url = new URL(link)
  const token = featureConfigurations.sttDomain.includes(url.origin) && (await shortTermTokenGenerator())
  if (!token) return link
  url.searchParams.append('stt', token)
  return url.href.replace('/?stt=', '?stt=').replace('/&stt=', '&stt=')
}
