import type { AvailableLanguages } from '../languages'
import type * as enGB from './en_GB'

type Catalog<Tree> = {
  readonly [Segment in keyof Tree]: Tree[Segment] extends string ? string : Catalog<Tree[Segment]>
}

/** One language's texts. The British catalog says which keys there are. */
export type Translations = Catalog<typeof enGB>

export type AllTranslations = Record<AvailableLanguages, Translations>
