/*
 * Bundles the health checks into one feature: their routes, their clinic section, demonstration
 * data, and results that can be handed over for an owner. Such results name the pet, which is
 * looked up among that owner's animals before addResult stores them.
 */
import { Hono } from 'hono'
import { findAnimalNamed } from '../animals/records'
import { belonging, type Feature } from '../feature'
import { listOf, oneOf, readFields, text, wholeNumber } from '../fields'
import { notFound } from '../refusal'
import { addDemonstrationResults } from './demonstration'
import { addResult, tools } from './records'
import { toolRoutes } from './tool-routes'
import { toolsSection } from './tools-section'

/** `{ animal: 'Rex', tool: 'weight_tracker', result: '12500', daysAgo: 3 }` */
const newResult = { animal: text(), tool: oneOf(tools), result: text(), daysAgo: wholeNumber() }

export const petHealthTools: Feature = {
  routes: new Hono().route('/api/v2/animal-health', toolRoutes),
  clinic: [toolsSection],
  demonstrate: addDemonstrationResults,
  belongings: {
    healthResults: belonging(
      listOf(value => readFields(value, newResult, ['animal', 'tool', 'result']), 5000),
      (owner, wanted) => {
        // Each weighing overwrites the pet's current weight, so list the oldest first, whatever
        // daysAgo says.
        for (const { animal, tool, result, daysAgo } of wanted) {
          const found = findAnimalNamed(owner.user.id, animal)
          if (!found) throw notFound('pet')
          addResult(found, tool, result, daysAgo)
        }
      },
    ),
  },
}
