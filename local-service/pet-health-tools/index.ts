import { Hono } from 'hono'
import { findAnimalNamed } from '../animals/records'
import { belonging, type Feature } from '../feature'
import { listOf, oneOf, readFields, text, wholeNumber } from '../fields'
import { notFound } from '../refusal'
import { addDemonstrationResults } from './demonstration'
import { addResult, type Tool } from './records'
import { toolRoutes } from './tool-routes'
import { toolsSection } from './tools-section'

const DAY_MS = 24 * 60 * 60 * 1000

const tools: Tool[] = ['body_condition', 'dental_assessment_dog', 'dental_assessment_cat', 'weight_tracker']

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
        for (const { animal, tool, result, daysAgo = 0 } of wanted) {
          const found = findAnimalNamed(owner.user.id, animal)
          if (!found) throw notFound('pet')
          addResult(found, tool, result, new Date(Date.now() - daysAgo * DAY_MS))
          if (tool === 'weight_tracker') found.weightInGrams = Number(result)
        }
      },
    ),
  },
}
