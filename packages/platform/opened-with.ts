import { buildManifest } from './build-manifest'

/**
 * The clinic page opens the closed application as a phone would: with a link, or with the message whose notification
 * was pressed. Both are taken out of the page's address, so that a reload is an ordinary start. A path in the address is
 * a link too; it goes with the first press.
 */
const { pathname, search, searchParams } = new URL(location.href)

export const openedWith = {
  link: searchParams.get('link') ?? (pathname === '/' ? undefined : `${buildManifest.scheme}:/${pathname}${search}`),
  message: searchParams.get('message') ?? undefined,
}

if (pathname === '/' && (openedWith.link ?? openedWith.message)) history.replaceState(history.state, '', '/')
