export const CODE_LENGTH = 6

export const noDigits = Array<string>(CODE_LENGTH).fill('')

/** The first box that still waits for its digit, or null when the code is complete. */
export const findEmptyBox = (digits: string[]) => {
  const index = digits.indexOf('')
  return index < 0 ? null : index
}

/**
 * The boxes after a change of the text in one of them. A whole code, pasted or filled in by the phone, fills them all,
 * whatever words or blanks stand around it.
 */
export const enterText = (digits: string[], text: string, index: number) => {
  const entered = text.replace(/\D/g, '')
  if (entered.length >= CODE_LENGTH) return [...entered.slice(-CODE_LENGTH)]
  return digits.map((digit, box) => (box === index ? entered.slice(-1) : digit))
}
