import { parseUrl } from '~/packages/constants'
import { attribution } from '~/packages/platform/attribution'

/** The attribution service gives each application a host under it. */
const LINK_DOMAIN = '.go.link'

const parseBranded = (link: string) => {
  const url = parseUrl(link)
  return url?.protocol === 'https:' && url.hostname.endsWith(LINK_DOMAIN) ? url : undefined
}

export const isAdjustBrandedDeeplink = (link: string) => !!parseBranded(link)

/** The path that the link carries itself. */
const carriedPath = (url: URL) => {
  const [path, ...others] = url.searchParams.getAll('qm_dl')
  return others.length === 0 ? path?.replaceAll('"', '') : undefined
}

/** The path of the long link behind a short one. */
const resolvedPath = async (link: string) => {
  const answer = await attribution.resolveLink(link)
  const url = answer === link ? undefined : parseBranded(answer)
  return url && url.pathname !== '/' ? url.pathname + url.search : undefined
}

/** Follows a branded link to the screen that it names. All other links are left alone. */
export const handleCustomDeeplink = async (link: string, linkTo: (path: string) => unknown) => {
  const url = parseBranded(link)
  if (!url) return
  try {
    const path = carriedPath(url) || (await resolvedPath(link))
    if (path) await linkTo(path)
  } catch {
    // A link that leads nowhere leaves the owner where they are.
  }
}
