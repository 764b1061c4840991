import { generateKeyPairSync, sign, verify } from 'node:crypto'
import { derSignature } from './der-signature'

test('the service can check what a browser signed', () => {
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' })
  // Enough signatures to meet halves that begin with a zero, and with a high bit.
  for (let round = 0; round < 600; round++) {
    const payload = Buffer.from(`owner ${round}`)
    const bare = sign('sha256', payload, { key: privateKey, dsaEncoding: 'ieee-p1363' })
    expect(verify('sha256', payload, publicKey, derSignature(bare))).toBe(true)
  }
})
