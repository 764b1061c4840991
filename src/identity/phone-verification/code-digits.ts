export const CODE_LENGTH = 6

export const noDigits = Array<string>(CODE_LENGTH).fill('')

/** The first box that still waits for its digit, or null when the code is complete. */
export const findEmptyBox = (digits: string[]) => {
  const index = digits.indexOf('')
  return index < 0 ? null : index
}

/** The text in a box holds its old digit beside what is new, on the side of the cursor. */
const withoutOld = (entered: string, old: string) => {
  if (entered.startsWith(old)) return entered.slice(old.length)
  return entered.endsWith(old) ? entered.slice(0, -old.length) : entered
}

/**
 * The boxes after a change of the text in one of them: the same ones when no digit has changed. A whole code, pasted or
 * filled in by the phone, fills them all, whatever words or blanks stand around it. A phone puts it in place of the old
 * digit, so six digits are the code, also when it begins or ends with that digit.
 */
export const enterText = (digits: string[], text: string, index: number) => {
  const old = digits[index] ?? ''
  const entered = text.replace(/\D/g, '')
  if (entered === old) return digits

  const added = entered.length === CODE_LENGTH ? entered : withoutOld(entered, old)
  if (added.length >= CODE_LENGTH) return [...added.slice(0, CODE_LENGTH)]
  return digits.map((digit, box) => (box === index ? added.slice(-1) : digit))
}
