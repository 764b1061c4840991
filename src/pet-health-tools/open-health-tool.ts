import { QuestionnaireHealthTools, type HealthToolRecord } from '~/packages/constants'
import { navigate } from '~/packages/navigation'
import { isHealthToolExpired } from './is-health-tool-expired'

/** How a questionnaire ends: back to where the owner came from, with "Close", or on Home. */
export interface QuestionnaireEnd {
  goBackOnFinish?: boolean
  closeBtnType?: 'close'
}

/** Opens a tool on its last result while that holds, and afresh afterwards. Says whether there is such a tool. */
export const openHealthTool = (healthTool: HealthToolRecord, animalId: number, end: QuestionnaireEnd) => {
  const { tool, lastPerformedAt, lastResult } = healthTool
  if (tool === 'weight_tracker') {
    navigate('HealthToolWeightTrackerScreen', { animalId, editMode: true, goBackOnSave: false })
    return true
  }
  if (!QuestionnaireHealthTools.includes(tool)) return false
  const held = isHealthToolExpired(healthTool) ? {} : { lastPerformedAt, lastResult }
  navigate('QuestionnaireHealthToolScreen', { animalId, ...end, tool, ...held })
  return true
}
