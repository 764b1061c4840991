/** Keeps a text on one line. Browsers would also break it at its hyphens, phones only at its blanks. */
export const unbroken = (text: string) => text.replaceAll(' ', '\u00a0').replaceAll('-', '-\u2060')
