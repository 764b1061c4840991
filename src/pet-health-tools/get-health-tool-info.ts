/*
 * Decides what a tool's row shows at its end: a value, a pill, both or neither. getHealthToolInfo
 * asks first whether the tool was ever used, then formats the result, then looks at the expiry.
 * formatLastResult also supplies the title of the tool's card.
 */
import type { HealthToolRecord, MeasurementSystem } from '~/packages/constants'
import { findKey, formatWeight, t } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { isHealthToolExpired } from './is-health-tool-expired'

const section = 'features.animal_health.animal_health_assessments_section'

const pillOf = (key: 'check_now' | 'check_again') =>
  ({ text: t(`${section}.${key}`), variant: 'active', size: 'small' }) as const

/** What stands at the end of a tool's row. */
export interface HealthToolInfo {
  value?: string
  pill?: ReturnType<typeof pillOf>
}

/** In the owner's words; the weight tracker's result is in grams. */
export const formatLastResult = (
  { tool, lastResult }: HealthToolRecord,
  measurementSystem: MeasurementSystem = 'metric',
  animal?: Pick<Animal, 'animalType'>,
) => {
  if (!lastResult) return ''
  if (tool === 'weight_tracker')
    return formatWeight({
      weightInGrams: Number.parseFloat(lastResult),
      animalTypeKey: animal?.animalType.key ?? 'dog',
      measurementSystem,
    })
  // A result without a translation, such as 'enormous', ends as empty text rather than as a raw
  // key.
  const key = findKey(`${section}.${tool}.last_result.${lastResult}`)
  return key ? t(key) : ''
}

export const getHealthToolInfo = (
  record: HealthToolRecord,
  measurementSystem?: MeasurementSystem,
  animal?: Pick<Animal, 'animalType'>,
): HealthToolInfo => {
  // Comes before the expiry check, so a tool never used asks for its first check even if expiresAt
  // has passed.
  if (record.lastPerformedAt === null) return { pill: pillOf('check_now') }
  const value = formatLastResult(record, measurementSystem, animal)
  if (isHealthToolExpired(record)) return { value, pill: pillOf('check_again') }
  return value ? { value } : {}
}
