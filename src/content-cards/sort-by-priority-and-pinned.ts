/*
 * Gives each card a rank from 1 to 4 and compares ranks first; priority and then date decide only
 * between cards of the same rank.
 */
import type { ContentCard } from './content-card'
import { newestFirst } from './created'

const HIGH = 10
const MEDIUM = 100

type Sorted = Pick<ContentCard, 'pinned' | 'created' | 'extras'>

/**
 * Without a priority a card counts as 101, just past the medium range, so it ranks last unless it
 * is pinned.
 */
const priorityOf = ({ extras }: Sorted) => extras?.priority ?? String(MEDIUM + 1)

const rankOf = (card: Sorted) => {
  const priority = Number(priorityOf(card))
  if (priority >= 0 && priority <= HIGH) return 1
  if (card.pinned) return 2
  return priority > HIGH && priority <= MEDIUM ? 3 : 4
}

/** High priorities come first, then pinned cards, medium priorities, and all others. */
export const sortByPriorityAndPinned = (one: Sorted, other: Sorted) => {
  const rank = rankOf(one)
  if (rank !== rankOf(other)) return rank - rankOf(other)
  const isByPriority = (rank === 1 || rank === 3) && priorityOf(one) !== priorityOf(other)
  return isByPriority ? Number(priorityOf(one)) - Number(priorityOf(other)) : newestFirst(one, other)
}
