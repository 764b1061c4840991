/*
 * Shows a web page in the system's browser view and ends when the owner is done with it. Where the
 * opening call answers `OPENED`, the page is still showing, so `openInAppBrowser` goes on to wait
 * until the application is active again.
 */
import {
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
  WebBrowserResultType,
} from 'expo-web-browser'
import { AppState, Platform } from 'react-native'
import { isWebAddress } from '../web-address'
import type { IsInAppBrowserAvailable, OpenInAppBrowser } from './types'

/**
 * Android needs an installed browser that supports custom tabs; an empty list means there is none.
 */
export const isInAppBrowserAvailable: IsInAppBrowserAvailable = async () =>
  Platform.OS === 'ios' || (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0

/**
 * Heeds changes alone: an application that is active already resolves nothing until it next
 * becomes active.
 */
const ownerIsBack = () =>
  new Promise<void>(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })

export const openInAppBrowser: OpenInAppBrowser = async (
  url,
  { dismissButtonStyle = 'cancel', barColor, controlColor } = {},
) => {
  // iOS ends the application over any other address.
  if (!isWebAddress(url)) throw new Error('The in-app browser shows web pages only')
  const { type } = await openBrowserAsync(url, {
    dismissButtonStyle,
    toolbarColor: barColor,
    secondaryToolbarColor: barColor,
    controlsColor: controlColor,
    presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
    // Android hides the address while scrolling; iOS keeps its bar.
    enableBarCollapsing: Platform.OS === 'android',
    showTitle: true,
    enableDefaultShareMenuItem: true,
  })
  // Android answers as soon as the page is open.
  if (type === WebBrowserResultType.OPENED) await ownerIsBack()
}
