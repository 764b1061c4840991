/** The parts of an address, or nothing when the text is none. */
export const parseUrl = (text: string) => {
  try {
    return new URL(text)
  } catch {
    return undefined
  }
}
