import { callingCodes } from './calling-codes'

const DIGITS = 15

/** No calling code begins with another one. */
const findCallingCode = (digits: string) => callingCodes.find(({ callingCode }) => digits.startsWith(callingCode))

/**
 * What a typed, pasted or filled-in text says: the digits of a number, without the blanks and brackets that people write
 * between them, and the calling code where the number begins with one.
 */
export const readTypedPhoneNumber = (text: string) => {
  const digits = text.replace(/\D/g, '')
  const international = /^\s*\+/.test(text) ? digits : /^00(.*)/.exec(digits)?.[1]
  if (international === undefined) return { phoneNumber: digits.slice(0, DIGITS) }

  const callingCode = findCallingCode(international)?.callingCode
  // While its calling code is being typed, the number stays as it is.
  if (!callingCode) return { phoneNumber: text.trim().slice(0, DIGITS) }
  return {
    countryCode: `+${callingCode}`,
    phoneNumber: international.slice(callingCode.length, callingCode.length + DIGITS),
  }
}
