import { addEventListener, canOpenURL, collectManifestSchemes, getLinkingURL, openURL } from 'expo-linking'
import { mayOpen } from './may-open'
import type { CanOpenOutside, GetInitialLink, OnLink, OpenOutside } from './types'

const ownSchemes = collectManifestSchemes()

let initial: { link?: string } | undefined

// Not read while the application loads: a push message may have loaded it long before the link. Nor read twice: later the
// system tells the latest link here.
export const getInitialLink: GetInitialLink = () => (initial ??= { link: getLinkingURL() ?? undefined }).link

export const onLink: OnLink = listener => {
  const subscription = addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}

export const canOpenOutside: CanOpenOutside = async link => mayOpen(link, ownSchemes) && canOpenURL(link)

export const openOutside: OpenOutside = async link => {
  if (!mayOpen(link, ownSchemes)) return false
  // The system is not asked first: it answers only for schemes that the build names.
  return openURL(link).catch(() => false)
}
