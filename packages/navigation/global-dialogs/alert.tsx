import { useEffect } from 'react'
import { Platform } from 'react-native'
import { Dialog } from '~/packages/ui-kit'
import type { AlertParams } from './dialog-params'
import { DialogType } from './dialog-type'
import { useDialog } from './use-dialog'

const CLOSE_DELAY_MS = Platform.OS === 'ios' ? 1600 : 1500

/** A short notice that closes by itself. */
export const Alert = () => {
  const { params, close } = useDialog<AlertParams>(DialogType.Alert)
  const { title, message, topIcon, closeDelayMs } = params

  // A notice that is still open takes the texts of the next one, and its time.
  useEffect(() => {
    const timer = setTimeout(close, closeDelayMs || CLOSE_DELAY_MS)
    return () => clearTimeout(timer)
  }, [close, closeDelayMs, params])

  return <Dialog testID="GlobalErrorDialog" textAlign="center" title={title} message={message} topIcon={topIcon} />
}
