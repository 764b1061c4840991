import { useCallback, useEffect } from 'react'
import { useStore } from 'react-redux'
import { useTriagePreviousAnswer } from '../journey/use-triage-previous-answer'
import type { QuestionParams } from '../triage-node'
import { getTypedText, textTyped, type TriageState } from '../triage-slice'

/**
 * Shows again what was typed to a question when the service never got it, or else what was answered: a connection that is
 * lost at "Next" leads home, from where the owner comes back to the same question.
 */
export const useTypedText = ({ reference, history }: QuestionParams, text: string, show: (text: string) => void) => {
  const store = useStore<{ triage: TriageState }>()
  const earlier = history?.answers

  useTriagePreviousAnswer(
    useCallback(
      () => show(getTypedText(store.getState(), reference) || earlier?.[0]?.answerText || ''),
      [show, store, reference, earlier],
    ),
  )
  useEffect(() => void store.dispatch(textTyped({ reference, text })), [store, reference, text])
}
