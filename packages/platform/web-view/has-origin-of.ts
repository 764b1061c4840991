const originOf = (url: string) => {
  try {
    return new URL(url).origin
  } catch {
    return undefined
  }
}

/** Compared as whole addresses: a piece of text can stand anywhere in one. */
export const hasOriginOf = (url: string, trusted: string[]) => {
  const origin = originOf(url)
  return origin !== undefined && trusted.map(originOf).includes(origin)
}
