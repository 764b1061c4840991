import { answeredAddress } from '../answered-address'
import { buildManifest } from '../build-manifest'
import { onSent } from '../clinic-channel'
import { openedWith } from '../opened-with'
import { isWebAddress } from '../web-address'
import { mayOpen } from './may-open'
import type { CanOpenOutside, GetInitialLink, OnLink, OpenOutside } from './types'

export const getInitialLink: GetInitialLink = () => openedWith.link

export const onLink: OnLink = listener => onSent(sent => 'link' in sent && listener(sent.link))

export const canOpenOutside: CanOpenOutside = link =>
  Promise.resolve(mayOpen(link, [buildManifest.scheme]) && !isWebAddress(link))

export const openOutside: OpenOutside = link => {
  if (!mayOpen(link, [buildManifest.scheme])) return Promise.resolve(false)
  // The page opened this way can't reach back into this one.
  if (isWebAddress(link)) window.open(answeredAddress(link), '_blank', 'noopener')
  else location.assign(link)
  return Promise.resolve(true)
}
