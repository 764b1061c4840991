/*
 * Takes links in and sends them out in the browser. Listeners hear of links from the channel and
 * of those with the application's own scheme that `openOutside` lets through. Both ways meet in
 * `onLink`, whose returned function must therefore end two subscriptions.
 */
import { answeredAddress } from '../answered-address'
import { buildManifest } from '../build-manifest'
import { onSent } from '../clinic-channel'
import { openedWith } from '../opened-with'
import { isWebAddress } from '../web-address'
import { isOpenable } from './is-openable'
import type { CanOpenOutside, GetInitialLink, MayOpen, OnLink, OpenOutside } from './types'

export const getInitialLink: GetInitialLink = () => openedWith.link

const listeners = new Set<(link: string) => void>()

export const onLink: OnLink = listener => {
  listeners.add(listener)
  const end = onSent(sent => 'link' in sent && listener(sent.link))
  return () => {
    listeners.delete(listener)
    end()
  }
}

/**
 * The colon keeps a longer scheme with the same beginning from matching.
 */
const isOwn = (link: string) => link.toLowerCase().startsWith(`${buildManifest.scheme.toLowerCase()}:`)

export const mayOpen: MayOpen = link => isOpenable(link, [buildManifest.scheme])

export const canOpenOutside: CanOpenOutside = link => Promise.resolve(mayOpen(link) && !isWebAddress(link))

export const openOutside: OpenOutside = link => {
  // This must come first: the last branch below takes whatever is left, such as `mailto:`, and
  // would run a `javascript:` link in this page.
  if (!mayOpen(link)) return Promise.resolve(false)
  // The page opened this way can't reach back into this one.
  if (isWebAddress(link)) window.open(answeredAddress(link), '_blank', 'noopener')
  // A phone would give it back to this application. The browser knows no such scheme.
  else if (isOwn(link)) listeners.forEach(listener => listener(link))
  else location.assign(link)
  return Promise.resolve(true)
}
