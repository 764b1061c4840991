import { useCallback, useEffect } from 'react'
import { useStore } from 'react-redux'
import { useTriagePreviousAnswer } from '../journey/use-triage-previous-answer'
import type { QuestionParams } from '../triage-node'
import { getTypedText, textTyped, type TriageState } from '../triage-slice'

/**
 * Shows again what was answered to a question, or typed when the service never got it: a connection that is lost at
 * "Next" leads home, from where the owner comes back to the same question.
 */
export const useTypedText = ({ reference, history }: QuestionParams, text: string, show: (text: string) => void) => {
  const store = useStore<{ triage: TriageState }>()
  const earlier = history?.answers

  useTriagePreviousAnswer(
    useCallback(
      () => show(earlier?.[0]?.answerText ?? getTypedText(store.getState(), reference) ?? ''),
      [show, store, reference, earlier],
    ),
  )
  useEffect(() => void store.dispatch(textTyped({ reference, text })), [store, reference, text])
}
