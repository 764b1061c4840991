import { useEffect } from 'react'

/**
 * Shows the earlier answer of a question that the owner returns to. A callback that has run isn't run again: what was
 * typed since would be lost when a dialog closes.
 */
export const useTriagePreviousAnswer = (showAnswer: () => void) => useEffect(showAnswer, [showAnswer])
