import type { KeyValueStore } from './types'

interface Texts {
  get: (key: string) => string | null | undefined
  set: (key: string, text: string) => void
  remove: (key: string) => void
  clear: () => void
}

/**
 * Flags are written as texts, here and by callers that write "true" themselves. The phone's own flags don't read such
 * texts back: any text, "false" too, would count as true.
 */
export const textStore = (texts: Texts): KeyValueStore => ({
  set: (key, value) => texts.set(key, String(value)),
  getString: key => texts.get(key) ?? undefined,
  getBoolean: key => {
    const text = texts.get(key)
    return text === 'true' ? true : text === 'false' ? false : undefined
  },
  remove: texts.remove,
  clearAll: texts.clear,
})
