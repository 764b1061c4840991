import { NumberedSteps } from '../numbered-steps'
import type { HealthToolQuestion } from '../questionnaire-types'

/** Asks nothing: it says how to look at the pet. */
export const InformationQuestion = ({ question }: { question: HealthToolQuestion }) => (
  <NumberedSteps
    testID="QuestionnaireInformationQuestion"
    steps={question.options.map(({ title }) => title)}
    badge="h-9 w-9 bg-btn-primary"
    isInverted
  />
)
