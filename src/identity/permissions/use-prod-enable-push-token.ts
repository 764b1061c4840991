import { useEffect, useRef, useState } from 'react'
import { permissions } from '~/packages/platform/permissions'
import { showAlert } from '~/packages/platform/system-alert'
import { isGranted } from './permission-states'

const PRESSES = 5
const FORGOTTEN_AFTER_MS = 5000

/** From the third press on the heading fades, so that support can tell the owner that it works. */
const opacityAfter = (presses: number) => (presses <= 2 ? 1 : Math.max(0.2, 1 - 0.2 * (presses - 2)))

const askForPushMessages = async () => {
  try {
    const isAllowed = (await permissions.request('notifications')) === 'granted'
    if (isAllowed) showAlert('Success', 'Push notifications permission granted.')
    else showAlert('Permission Denied', 'Push notifications permission was denied.')
  } catch (error) {
    console.error('Error requesting push notifications permission:', error)
    showAlert('Error', 'An error occurred while requesting push notifications permission.')
  }
}

/** A hidden way for support to have an owner asked for push messages again: five presses in a row. */
export const useProdEnablePushToken = () => {
  const [presses, setPresses] = useState(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => () => clearTimeout(timer.current), [])

  const onPress = async () => {
    const isAllowed = await isGranted('notifications')
    clearTimeout(timer.current)
    if (isAllowed) return setPresses(0)

    if (presses + 1 < PRESSES) {
      setPresses(presses + 1)
      timer.current = setTimeout(() => setPresses(0), FORGOTTEN_AFTER_MS)
      return
    }
    await askForPushMessages()
    setPresses(0)
  }

  return { onPress, opacity: opacityAfter(presses) }
}
