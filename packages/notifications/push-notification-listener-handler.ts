/*
 * Follows presses on notifications while mounted, once the navigation is ready.
 */
import { useEffect } from 'react'
import { followPresses } from './pressed-message'

interface Props {
  navigationReady: boolean
  openLink: (link: string) => unknown
}

/** Opens the screen that a pressed notification names. */
export const usePushNotificationNavigation = ({ navigationReady, openLink }: Props) => {
  useEffect(() => {
    if (!navigationReady) return
    // The returned function ends the following at unmount or when openLink changes, so openLink
    // should stay the same between renders.
    return followPresses(({ data }) => data?.link && openLink(data.link))
  }, [navigationReady, openLink])
}

export const PushNotificationListenerHandler = (props: Props) => {
  usePushNotificationNavigation(props)
  return null
}
