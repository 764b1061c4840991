/*
 * Reports a screen view when a tool is opened, and again if the tool changes.
 */
import { useEffect } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import type { HealthToolKey } from '~/packages/constants'

/**
 * Both dental checks count as one screen. Tools not listed fall back to the general name.
 */
const SCREEN_NAMES: Partial<Record<HealthToolKey, string>> = {
  body_condition: 'PetBodyConditionScoreScreen',
  dental_assessment_dog: 'DentalAssessmentScreen',
  dental_assessment_cat: 'DentalAssessmentScreen',
}

export const useScreenTracking = ({ tool }: { tool: HealthToolKey }) =>
  useEffect(() => {
    const name = SCREEN_NAMES[tool] ?? 'QuestionnaireHealthToolScreen'
    handleEventTracker('screen_view', { screen_name: name, current_screen_name: name })
  }, [tool])
