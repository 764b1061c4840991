import type { ContentCard } from './content-card'

type Dated = Pick<ContentCard, 'created'>

/** Cards whose time can't be read keep their places. */
export const newestFirst = (one: Dated, other: Dated) =>
  new Date(other.created).getTime() - new Date(one.created).getTime() || 0
