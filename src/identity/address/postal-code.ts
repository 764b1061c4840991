export const CA_POSTAL_CODE_REGEX =
  /^([ABCEGHJKLMNPRSTVXY][0-9][ABCEGHJKLMNPRSTVWXYZ])\s*([0-9][ABCEGHJKLMNPRSTVWXYZ][0-9])$/i

/** A complete code sheds the blanks around it, which keyboards like to add. */
export const tidyPostalCode = (typed: string) => (CA_POSTAL_CODE_REGEX.test(typed.trim()) ? typed.trim() : typed)
