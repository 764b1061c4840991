import { answeredAddress } from '../answered-address'
import { isWebAddress } from '../web-address'
import type { IsInAppBrowserAvailable, OpenInAppBrowser } from './types'

const LOOK_MS = 300

export const isInAppBrowserAvailable: IsInAppBrowserAvailable = () => Promise.resolve(true)

/** Another tab. It is opened empty first, so that its page can't reach back into this one. */
export const openInAppBrowser: OpenInAppBrowser = url =>
  new Promise((resolve, reject) => {
    // A script in place of an address would run as if it were ours.
    if (!isWebAddress(url)) return reject(new Error('The in-app browser shows web pages only'))
    const tab = window.open('about:blank', '_blank')
    if (!tab) return reject(new Error('The browser allowed no new tab'))
    tab.opener = null
    tab.location.href = answeredAddress(url)
    const look = setInterval(() => {
      if (!tab.closed) return
      clearInterval(look)
      resolve()
    }, LOOK_MS)
  })
