const schemes = ['http', 'https', 'mailto', 'tel', 'maps', 'geo']

/** Links come from pages, messages and cards: nothing else on the device is started by one. */
export const isOpenable = (link: string, ownSchemes: string[]) => {
  const scheme = /^[a-z][a-z\d+.-]*(?=:)/i.exec(link)?.[0].toLowerCase()
  return scheme !== undefined && [...schemes, ...ownSchemes].includes(scheme)
}
