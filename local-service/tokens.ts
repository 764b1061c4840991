import { decode, sign, verify } from 'hono/jwt'

/** The same at every start, so that the demonstration owner stays signed in when this program is started anew. */
const secret = 'only the local service signs with this'

const lifetimeSeconds = 30 * 24 * 60 * 60

export type LoginMethod = 'password' | 'bankid' | 'biometrics'

interface TokenSettings {
  loginMethod?: LoginMethod
  expiresInSeconds?: number
}

const now = () => Math.floor(Date.now() / 1000)

const signClaims = (sub: unknown, loginMethod: unknown, iat: number, exp: number) =>
  sign({ sub, loginMethod, iat, exp }, secret, 'HS256')

export const issueToken = (
  uuid: string,
  { loginMethod = 'password', expiresInSeconds = lifetimeSeconds }: TokenSettings = {},
) => signClaims(uuid, loginMethod, now(), now() + expiresInSeconds)

/** The uuid of the token's owner; nothing when the token is forged or has expired. */
export const readToken = async (token: string) => {
  const claims = await verify(token, secret, 'HS256').catch(() => undefined)
  return typeof claims?.sub === 'string' ? claims.sub : undefined
}

/**
 * The same for the token that the application adds to links into our web pages. It is signed with the owner's own
 * token, which its claims describe, so that one can be written again.
 */
export const readShortTermToken = async (token: string) => {
  try {
    const { sub, loginMethod, quilmarIat, quilmarExp } = decode(token).payload
    const ownToken = await signClaims(sub, loginMethod, Number(quilmarIat), Number(quilmarExp))
    // A phone rounds the time up, so the token may come from the next second.
    await verify(token, ownToken, { alg: 'HS256', iat: false })
    return await readToken(ownToken)
  } catch {
    return undefined
  }
}

/** Stands for the owner in one call: with it a ringing phone reports and listens before anybody has unlocked it. */
export const issueCallSecret = (appointmentId: number) => sign({ appointmentId, exp: now() + 60 * 60 }, secret, 'HS256')

/** The call's appointment; nothing when the secret is forged or has expired. */
export const readCallSecret = async (callSecret: string) => {
  const claims = await verify(callSecret, secret, 'HS256').catch(() => undefined)
  return typeof claims?.appointmentId === 'number' ? claims.appointmentId : undefined
}
