import { findAnimalNamed } from '../animals/records'
import type { Owner } from '../owners'
import { addResult } from './records'

const DAY_MS = 24 * 60 * 60 * 1000

const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS)

/** The dog was too heavy and has been weighed for two years; the cat's check is due again. */
export const addDemonstrationResults = (owner: Owner) => {
  const biscuit = findAnimalNamed(owner.user.id, 'Biscuit')
  const mittens = findAnimalNamed(owner.user.id, 'Mittens')
  if (!biscuit || !mittens) return

  for (let weeks = 104; weeks > 0; weeks -= 2) {
    const sway = 250 * Math.sin(weeks / 3)
    addResult(biscuit, 'weight_tracker', String(Math.round(29_400 + weeks * 22 + sway)), daysAgo(weeks * 7))
  }
  addResult(biscuit, 'weight_tracker', '29400', daysAgo(3))
  addResult(biscuit, 'body_condition', 'overweight', daysAgo(20))
  addResult(mittens, 'body_condition', 'healthy_weight', daysAgo(200))
}
