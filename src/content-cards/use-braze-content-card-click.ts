/*
 * Reports the press to the messaging service, then either hands the action to that service or
 * opens the card's link.
 */
import { useInAppBrowser } from '~/packages/navigation'
import { customerMessaging } from '~/packages/platform/customer-messaging'
import type { ContentCard } from './content-card'

/** What a press on a card does. */
export const useBrazeContentCardClick = ({ id, url, extras }: Pick<ContentCard, 'id' | 'url' | 'extras'>) => {
  const { openLink } = useInAppBrowser()

  const handleBrazeContentCardClick = () => {
    if (!id) return
    customerMessaging.logCardClick(id)
    // Only the exact text "true" hands the press over.
    if (extras?.['use-on-click-behaviour'] === 'true') customerMessaging.processCardClick(id)
    else void openLink(url)
  }
  return { handleBrazeContentCardClick }
}
