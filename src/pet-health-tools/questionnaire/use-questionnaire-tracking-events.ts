/*
 * Reports to analytics which question was shown and what was answered, under the name of the tool.
 * Both functions take a step and look up the rest when they are called.
 */
import type { RefObject } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import type { HealthToolKey } from '~/packages/constants'
import type { AnsweredQuestion, HealthToolQuestion } from '../questionnaire-types'

interface Asked {
  questions: HealthToolQuestion[]
  currentAnswers: RefObject<AnsweredQuestion[]>
  tool: HealthToolKey
}

export const useQuestionnaireTrackingEvents = ({ questions, currentAnswers, tool }: Asked) => ({
  trackEventsForQuestions: (step: number) => {
    const question = questions[step]
    // Step -1, before the first question, has nothing to report.
    if (!question) return
    handleEventTracker('health_tool_question_shown', {
      question: question.title,
      question_slug: question.slug,
      health_tool: tool,
    })
  },
  trackEventsForAnswers: (step: number) => {
    // Read from the ref at the time of the call, so an answer stored in the same press is
    // included.
    const answers = currentAnswers.current[step]?.answers ?? []
    if (answers.length === 0) return
    handleEventTracker('health_tool_question_answered', {
      answers: answers.map(({ title }) => title),
      answers_slugs: answers.map(({ slug }) => slug),
      health_tool: tool,
    })
  },
})
