import { useCallback, useEffect, useRef, useState } from 'react'
import type { AnsweredQuestion, HealthToolQuestion } from '../questionnaire-types'

const unanswered = (questions: HealthToolQuestion[]): AnsweredQuestion[] =>
  questions.map(question => ({ question, answers: [] }))

/** The answers as they are shown, and as they are at this moment: the press that answers also goes on. */
export const useQuestionnaireAnswers = (questions: HealthToolQuestion[]) => {
  const [answers, setShownAnswers] = useState(() => unanswered(questions))
  const currentAnswers = useRef(answers)

  const setAnswers = useCallback((changed: AnsweredQuestion[]) => {
    currentAnswers.current = changed
    setShownAnswers(changed)
  }, [])

  useEffect(() => {
    if (questions.length > 0 && currentAnswers.current.length === 0) setAnswers(unanswered(questions))
  }, [questions, setAnswers])

  return { answers, setAnswers, currentAnswers }
}
