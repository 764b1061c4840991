/** The libraries are big for what is rarely needed, so they are loaded with the first signature. */
const load = () => import('./hashes')

/** A JSON Web Token that holds `claims`, signed with HS256. */
export const signHs256 = async (claims: object, secret: string) => (await load()).signHs256(claims, secret)

/** 32 lower-case hexadecimal characters. */
export const md5 = async (text: string) => (await load()).md5Hex(text)
