import { useEffect, useRef } from 'react'

/**
 * Shows the earlier answer of a question that the owner returns to: once for each new callback. A screen that was only
 * covered for a while, by a dialog or a call, keeps what was typed since.
 */
export const useTriagePreviousAnswer = (showAnswer: () => void) => {
  const lastShown = useRef<() => void>(undefined)
  useEffect(() => {
    if (lastShown.current === showAnswer) return
    lastShown.current = showAnswer
    showAnswer()
  }, [showAnswer])
}
