import { addEventListener, canOpenURL, collectManifestSchemes, getLinkingURL, openURL } from 'expo-linking'
import { applicationLink } from './application-link'
import { isOpenable } from './is-openable'
import type { CanOpenOutside, GetInitialLink, MayOpen, OnLink, OpenApplication, OpenOutside } from './types'

const ownSchemes = collectManifestSchemes()

let initial: { link?: string } | undefined

// Not read while the application loads: a push message may have loaded it long before the link. Nor read twice: later the
// system tells the latest link here.
export const getInitialLink: GetInitialLink = () => (initial ??= { link: getLinkingURL() ?? undefined }).link

export const onLink: OnLink = listener => {
  const subscription = addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}

export const mayOpen: MayOpen = link => isOpenable(link, ownSchemes)

export const canOpenOutside: CanOpenOutside = async link => mayOpen(link) && canOpenURL(link)

export const openOutside: OpenOutside = async link => {
  if (!mayOpen(link)) return false
  // The system is not asked first: it answers only for schemes that the build names.
  return openURL(link).catch(() => false)
}

export const openApplication: OpenApplication = async link => {
  const target = applicationLink(link)
  return target !== undefined && openURL(target).catch(() => false)
}
