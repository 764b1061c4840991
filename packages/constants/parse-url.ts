/** The parts of an address, which may be relative to a base. Nothing when the text is none. */
export const parseUrl = (text: string, base?: string) => {
  try {
    return new URL(text, base)
  } catch {
    return undefined
  }
}
