import { Config, parseUrl } from '~/packages/constants'

const applicationScheme = Config.APP_SCHEME || 'larkspur://'
const serviceDomain = parseUrl(Config.WEBSITE_URL)?.hostname.replace(/^www\./, '')

/** Links that open the application: those of its own scheme, and secure ones to any site of the service. */
export const linkPrefixes = [applicationScheme, `https://*.${serviceDomain}`]

const pathBehindPrefix = (link: string) => {
  if (link.toLowerCase().startsWith(applicationScheme)) return `/${link.slice(applicationScheme.length)}`
  const url = parseUrl(link)
  const isOurs = url?.protocol === 'https:' && url.hostname.endsWith(`.${serviceDomain}`)
  return isOurs ? url.pathname + url.search : ''
}

/** The path inside the application that a link names, beginning with "/". Nothing when the link isn't ours or names none. */
export const pathOfLink = (link: string) => {
  const path = pathBehindPrefix(link)
  return path.length > 1 ? path : undefined
}
