/*
 * While mounted, hands the link that started the application, and each link that arrives later, to
 * the analytics package; the path that comes back is opened through `openPath`, together with the
 * link itself.
 */
import { useEffect } from 'react'
import { handleCustomDeeplink } from '~/packages/analytics'
import { getInitialLink, onLink } from '~/packages/platform/links'
import { openPath } from './open-link'

const openBranded = (link: string) => handleCustomDeeplink(link, path => openPath(path, link))

export const useAdjustCustomDeeplinks = () => {
  useEffect(() => {
    const initialLink = getInitialLink()
    if (initialLink) void openBranded(initialLink)
    return onLink(link => void openBranded(link))
  }, [])
}

/** Follows the short links of the attribution service, which hide the path. */
export const AdjustCustomDeeplinking = () => {
  useAdjustCustomDeeplinks()
  return null
}
