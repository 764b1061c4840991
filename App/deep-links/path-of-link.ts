import { Config, parseUrl } from '~/packages/constants'

const applicationScheme = Config.APP_SCHEME || 'larkspur://'
const serviceDomain = parseUrl(Config.WEBSITE_URL)?.hostname.replace(/^www\./, '')

/** Links that open the application: those of its own scheme, and secure ones to any site of the service. */
export const linkPrefixes = [applicationScheme, `https://*.${serviceDomain}`]

/** The path inside the application that a link names, or nothing when the link is not ours. */
export const pathOfLink = (link: string) => {
  if (link.toLowerCase().startsWith(applicationScheme)) return link.slice(applicationScheme.length)
  const url = parseUrl(link)
  const isOurs = url?.protocol === 'https:' && url.hostname.endsWith(`.${serviceDomain}`)
  return isOurs ? url.pathname + url.search : undefined
}
