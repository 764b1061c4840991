/** A field that was typed into and emptied again says nothing. */
export const withoutEmpty = (typed: unknown) =>
  Object.fromEntries(Object.entries(Object(typed) as object).filter(([, value]) => value !== ''))
