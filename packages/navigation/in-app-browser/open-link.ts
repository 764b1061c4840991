import { handleEventTracker } from '~/packages/analytics'
import { isInAppBrowserAvailable, openInAppBrowser } from '~/packages/platform/in-app-browser'
import { openOutside } from '~/packages/platform/links'
import { colors } from '~/packages/theme'
import { withShortTermToken } from './short-term-token'

interface LinkOptions extends NonNullable<Parameters<typeof openInAppBrowser>[1]> {
  /** Who opened the link, for analytics. */
  source?: string
}

const looks = { dismissButtonStyle: 'cancel', barColor: colors.white[1], controlColor: colors.black[1] } as const

const isWebPage = (address: string) => /^https?:/i.test(address)

/**
 * Shows a web page above the application and ends once the owner has closed it. Gives false when nothing was opened, or
 * when the system's own application took the link: that of mails, calls and maps, or the browser.
 */
export const openLinkFactory =
  () =>
  async (link?: string, { source, ...options }: LinkOptions = {}, isExternal = false) => {
    if (!link) return false
    const address = await withShortTermToken(link)

    if (isExternal) {
      if (!(await openOutside(address))) throw new Error('The system opens no such link')
      return false
    }
    try {
      if (isWebPage(address) && (await isInAppBrowserAvailable())) {
        handleEventTracker('inapp_browser_open', { source, url: link })
        await openInAppBrowser(address, { ...looks, ...options })
        handleEventTracker('inapp_browser_close', { source, url: link })
        return
      }
    } catch {
      // The page is worth more than the way in which it opens.
    }
    void openOutside(address)
    return false
  }

export const openLink = openLinkFactory()

export const useInAppBrowser = () => ({ openLink })
