import { hmac } from '@noble/hashes/hmac.js'
import { md5 } from '@noble/hashes/legacy.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

const base64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '')

const encode = (part: object) => base64Url(utf8ToBytes(JSON.stringify(part)))

export const signHs256 = (claims: object, secret: string) => {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`
  return `${content}.${base64Url(hmac(sha256, utf8ToBytes(secret), utf8ToBytes(content)))}`
}

export const md5Hex = (text: string) => bytesToHex(md5(utf8ToBytes(text)))
