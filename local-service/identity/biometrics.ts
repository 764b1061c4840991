/*
 * Lets a device sign in with a key pair in place of a password. A signed-in owner first stores a
 * public key; later the device signs the owner's uuid, and a signature that fits the key earns a
 * token.
 */
import { createPublicKey, verify } from 'node:crypto'
import { Hono } from 'hono'
import { readBody, readFields, text } from '../fields'
import { signedIn, type SignedIn, owners } from '../owners'
import { Refusal } from '../refusal'
import { issueToken } from '../tokens'

const readKey = (publicKey: string) => {
  // createPublicKey throws on bytes that are no SPKI key. Giving undefined instead lets callers
  // treat unreadable keys and keys of another kind alike.
  try {
    const key = createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' })
    // Node's name for P-256 is prime256v1. An RSA key has no named curve and is turned down here
    // as well.
    return key.asymmetricKeyDetails?.namedCurve === 'prime256v1' ? key : undefined
  } catch {
    return undefined
  }
}

/** Phones wrap a signature's two halves as DER, a browser may hand them over bare. */
const isSignedWith = (publicKey: string, payload: string, signature: string) => {
  const key = readKey(publicKey)
  return (['der', 'ieee-p1363'] as const).some(
    dsaEncoding =>
      key && verify('sha256', Buffer.from(payload), { key, dsaEncoding }, Buffer.from(signature, 'base64')),
  )
}

/** An owner's device proves who holds it, in place of a password. */
export const biometricRoutes = new Hono<SignedIn>()
  .post('/login', async context => {
    const readers = { signature: text(1000), userId: text(), source: text() }
    const { signature, userId } = readFields(await readBody(context), readers, ['signature', 'userId'])
    const owner = owners.find(({ user }) => user.uuid === userId)
    // An unknown user, an owner without a key and a wrong signature all get the same answer, so it
    // doesn't tell which it was.
    if (!owner?.biometricKey || !isSignedWith(owner.biometricKey, userId, signature))
      throw new Refusal(401, 'SIGNATURE_REFUSED', 'This device is not known.')
    return context.json({ quilmarToken: await issueToken(owner.user.uuid, { loginMethod: 'biometrics' }) })
  })
  .put('/', signedIn, async context => {
    const { publicKey } = readFields(await readBody(context), { publicKey: text(1000) }, ['publicKey'])
    if (!readKey(publicKey)) throw new Refusal(422, 'KEY_REFUSED', 'This is no public key of the curve P-256.')
    // An owner has one key, so storing that of a second device ends sign-in with the first.
    context.get('owner').biometricKey = publicKey
    return context.json({ data: null })
  })
