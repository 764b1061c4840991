/*
 * Keeps where the owner is in the questionnaire and what was answered, and derives from it whether
 * the footer shows and works. The answers are held by step, so an answer goes into the entry of
 * the current one. Moving and sliding are left to the hooks that receive these setters.
 */
import { useState } from 'react'
import type { HealthToolKey } from '~/packages/constants'
import type { HealthToolOption, HealthToolQuestion } from '../questionnaire-types'
import { useQuestionnaireAnswers } from './use-questionnaire-answers'
import { useQuestionnaireTrackingEvents } from './use-questionnaire-tracking-events'

export type QuestionnaireState = 'not-started' | 'in-progress' | 'completed'

interface Asked {
  questions: HealthToolQuestion[]
  disableFooterButtonOverride?: boolean
  tool: HealthToolKey
}

/**
 * A single choice replaces the answer, a multiple choice toggles it, and other types keep what
 * they had.
 */
const choose = ({ type }: HealthToolQuestion, chosen: HealthToolOption[], option: HealthToolOption) => {
  if (type === 'single_choice') return [option]
  if (type !== 'multiple_choice') return chosen
  const others = chosen.filter(({ slug }) => slug !== option.slug)
  // A shorter list means the option was in it, so the tap takes it out: a and b with a tap on a
  // leaves b, while a tap on c gives a, b, c.
  return others.length < chosen.length ? others : [...chosen, option]
}

export const useQuestionnaireState = ({ questions, disableFooterButtonOverride = false, tool }: Asked) => {
  const [state, setState] = useState<QuestionnaireState>('not-started')
  const [step, setShownStep] = useState(-1)
  // Kept apart from `state`, which changes only partway through the slide: the footer follows the
  // first question as soon as the start button is pressed.
  const [isAtStart, setIsAtStart] = useState(true)
  const { answers, setAnswers, currentAnswers } = useQuestionnaireAnswers(questions)
  const { trackEventsForQuestions } = useQuestionnaireTrackingEvents({ questions, currentAnswers, tool })

  const setStep = (next: number) => {
    // Only a step forward counts as showing a question. Going back from 3 to 2 sends nothing, but
    // moving on to 3 again sends it once more.
    if (next > step) trackEventsForQuestions(next)
    setShownStep(next)
  }

  const storeAnswer = (question: HealthToolQuestion, option: HealthToolOption) => {
    // Copied from the ref, so that quick taps build on each other even before a render, and as a
    // new array, so that React notices the change.
    const changed = [...currentAnswers.current]
    changed[step] = { question, answers: choose(question, changed[step]?.answers ?? [], option) }
    setAnswers(changed)
  }

  const type = questions[step]?.type
  const isInformation = type === 'information_screen'
  // For a multiple choice, taking out the last option disables the button again.
  const hasAnswer = (answers[step]?.answers ?? []).length > 0
  return {
    state,
    setState,
    step,
    setStep,
    setIsAtStart,
    answers,
    currentAnswers,
    storeAnswer,
    isFooterVisible: isAtStart || isInformation || type === 'multiple_choice',
    isFooterEnabled: !disableFooterButtonOverride && (isAtStart || isInformation || hasAnswer),
  }
}
