import { sign, verify } from 'hono/jwt'

/** The same at every start, so that the demonstration owner stays signed in when this program is started anew. */
const secret = 'only the local service signs with this'

const lifetimeSeconds = 30 * 24 * 60 * 60

export type LoginMethod = 'password' | 'bankid' | 'biometrics'

interface TokenSettings {
  loginMethod?: LoginMethod
  expiresInSeconds?: number
}

const now = () => Math.floor(Date.now() / 1000)

export const issueToken = (
  uuid: string,
  { loginMethod = 'password', expiresInSeconds = lifetimeSeconds }: TokenSettings = {},
) => sign({ sub: uuid, loginMethod, iat: now(), exp: now() + expiresInSeconds }, secret, 'HS256')

/** The uuid of the token's owner; nothing when the token is forged or has expired. */
export const readToken = async (token: string) => {
  const claims = await verify(token, secret, 'HS256').catch(() => undefined)
  return typeof claims?.sub === 'string' ? claims.sub : undefined
}
