/** Tells a browser the language of its page, for reading aloud and for breaking long words. Takes "de-DE". */
export type SetPageLanguage = (language: string) => void
