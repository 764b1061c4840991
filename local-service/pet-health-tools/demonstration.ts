import { findAnimalNamed } from '../animals/records'
import type { Owner } from '../owners'
import { addResult } from './records'

/** The dog was too heavy and has been weighed for two years; the cat's check is due again. */
export const addDemonstrationResults = (owner: Owner) => {
  const biscuit = findAnimalNamed(owner.user.id, 'Biscuit')
  const mittens = findAnimalNamed(owner.user.id, 'Mittens')
  if (!biscuit || !mittens) return

  for (let weeks = 104; weeks > 0; weeks -= 2) {
    const sway = 250 * Math.sin(weeks / 3)
    addResult(biscuit, 'weight_tracker', String(Math.round(29_400 + weeks * 22 + sway)), weeks * 7)
  }
  addResult(biscuit, 'weight_tracker', '29400', 3)
  addResult(biscuit, 'body_condition', 'overweight', 20)
  addResult(mittens, 'body_condition', 'healthy_weight', 200)
}
