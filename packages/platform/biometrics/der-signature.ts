/** A whole number as phones write it: without leading zeros, and never to be taken for a negative one. */
const derInteger = (bytes: Uint8Array) => {
  const start = bytes.findIndex(byte => byte > 0)
  const digits = [...bytes.subarray(start)]
  if (digits[0]! > 127) digits.unshift(0)
  return [2, digits.length, ...digits]
}

/** A browser hands out the two halves of a signature bare; phones, and the service, wrap them up. */
export const derSignature = (bare: Uint8Array) => {
  const half = bare.length / 2
  const content = [...derInteger(bare.subarray(0, half)), ...derInteger(bare.subarray(half))]
  return Uint8Array.of(0x30, content.length, ...content)
}
