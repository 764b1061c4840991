import { useRef, useState } from 'react'
import { isDevelopment, isProduction, isSandbox } from '~/packages/constants'

const PRESSES = 5
const SERIES_MS = 3000

/** Counts presses on what doesn't look like a button: five in a row open a dialog that no owner comes across. */
export const useTestEnvironment = () => {
  const series = useRef({ startedAt: 0, presses: 0 })
  const [visible, setVisible] = useState<boolean>()

  const showDialog = () => {
    if (!isDevelopment() && !isProduction() && !isSandbox()) return
    const now = Date.now()
    if (now - series.current.startedAt >= SERIES_MS) series.current = { startedAt: now, presses: 0 }
    series.current.presses++
    if (series.current.presses < PRESSES) return
    series.current.presses = 0
    setVisible(true)
  }

  return {
    showDialog,
    /** For `TestEnvironmentDialog`, which isn't needed before it first opens. */
    dialogProps: visible === undefined ? undefined : { visible, closeDialog: () => setVisible(false) },
  }
}
