/** Compared as whole addresses: a piece of text can stand anywhere in one. */
export const hasOriginOf = (url: string, opened: string) => {
  try {
    return new URL(url).origin === new URL(opened).origin
  } catch {
    return false
  }
}
