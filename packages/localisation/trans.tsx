import { cloneElement, type ReactElement } from 'react'
import { useShownCatalog } from './shown-catalog'
import type { TextKey, TextValues } from './text-keys'
import { lookUp } from './text-lookup'

type Props<Key extends TextKey> = {
  i18nKey: Key
  /** What the tags of the text are drawn with: `{ bold: <Strong /> }`. */
  components: Record<string, ReactElement>
} & (keyof TextValues<Key> extends never ? { values?: undefined } : { values: TextValues<Key> })

/** Draws a text in which tags mark some of the words. */
export const Trans = <Key extends TextKey>({ i18nKey, components, values }: Props<Key>) => {
  const text = lookUp(useShownCatalog(), i18nKey, values)
  // The parts are words, the name of a tag, its words, and so on.
  return text.split(/<(\w+)>(.*?)<\/\1>/s).map((part, place, parts) => {
    if (place % 3 === 0) return part
    if (place % 3 === 1) return null
    const tag = components[parts[place - 1] ?? '']
    return tag ? cloneElement(tag, { key: place }, part) : part
  })
}
