/** Digits with at most one decimal mark, which may be a comma. */
const NUMBER = /^(\d+[.,]?\d*|[.,]\d+)$/

/** What an owner typed, as a number; nothing when it is none. */
export const readTypedNumber = (text?: string | null) => {
  const typed = text?.trim() ?? ''
  return NUMBER.test(typed) ? Number(typed.replace(',', '.')) : undefined
}
