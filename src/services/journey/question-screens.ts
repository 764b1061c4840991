import { TRIAGE_QUESTION_TYPES, type TriageNode, type TriageQuestionType } from '../triage-node'

export const QUESTION_SCREENS = {
  welcome_screen: 'TriageWelcomeScreen',
  single_choice: 'SingleChoiceScreen',
  multiple_choice: 'MultipleChoiceScreen',
  short_text: 'FreeTextInputScreen',
  long_text: 'FreeTextAreaScreen',
  image_upload: 'MediaUploadScreen',
  number: 'NumericInputScreen',
} as const satisfies Record<TriageQuestionType, string>

export type QuestionScreenName = (typeof QUESTION_SCREENS)[TriageQuestionType]

export type TriageQuestion = Exclude<TriageNode, { type: 'recommendation' }>

export const isQuestionType = (type: string): type is TriageQuestionType =>
  (TRIAGE_QUESTION_TYPES as readonly string[]).includes(type)

export const isQuestion = (node: TriageNode): node is TriageQuestion => isQuestionType(node.type)
