import { useCallback, useEffect, useRef, useState } from 'react'

/** Whether a dialog of the screen's own is shown. Those that open above any screen are the navigation's. */
export const useDialog = (initiallyVisible = false) => {
  const [dialogVisible, setDialogVisible] = useState(initiallyVisible)
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined)

  const show = useCallback((visible: boolean) => {
    clearTimeout(closing.current)
    setDialogVisible(visible)
  }, [])
  const openDialog = useCallback(() => show(true), [show])
  const closeDialog = useCallback(() => show(false), [show])
  const openSelfClosingDialog = useCallback(
    (delayMs = 1500) => {
      openDialog()
      closing.current = setTimeout(closeDialog, delayMs)
    },
    [openDialog, closeDialog],
  )
  useEffect(() => () => clearTimeout(closing.current), [])

  return { dialogVisible, openDialog, closeDialog, openSelfClosingDialog }
}
