import { QuestionnaireHealthTools, type HealthToolRecord } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { navigate } from '~/packages/navigation'
import { isHealthToolExpired } from './is-health-tool-expired'

/** Opens a pet's health tool: on its last result while that holds, and afresh afterwards. */
export const onHealthToolPress = (healthTool: HealthToolRecord, animalId: number) => {
  const { tool, lastPerformedAt, lastResult } = healthTool
  if (tool === 'weight_tracker')
    navigate('HealthToolWeightTrackerScreen', { animalId, editMode: true, goBackOnSave: false })
  else if (QuestionnaireHealthTools.includes(tool))
    navigate('QuestionnaireHealthToolScreen', {
      animalId,
      goBackOnFinish: true,
      closeBtnType: 'close',
      tool,
      ...(!isHealthToolExpired(healthTool) && { lastPerformedAt, lastResult }),
    })
  else Sentry.captureMessage('Unsupported health tool pressed', { level: 'error', extra: { healthTool, animalId } })
}
