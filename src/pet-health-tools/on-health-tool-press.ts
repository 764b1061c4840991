import type { HealthToolRecord } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { openHealthTool } from './open-health-tool'

/** Opens the tool of a row. A questionnaire leads back to the row. */
export const onHealthToolPress = (healthTool: HealthToolRecord, animalId: number) => {
  const isOpened = openHealthTool(healthTool, animalId, { goBackOnFinish: true, closeBtnType: 'close' })
  if (!isOpened)
    Sentry.captureMessage(`Unsupported health tool pressed: ${healthTool.tool}`, {
      level: 'error',
      extra: { healthTool, animalId },
    })
}
