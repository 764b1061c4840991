import type { ReactNode } from 'react'

export interface WebViewProps {
  url: string
  /** Sent with the first request; a browser can't send them. */
  headers?: Record<string, string>
  /** The page starts without cookies, stored values and cache, and leaves none. */
  isPrivate?: boolean
  /** The page is a text to read: on an iPhone it follows the system's text size. */
  isDocument?: boolean
  /** Texts that the page posts. Only those from the origins of `url` and `otherOrigin` count. */
  onMessage?: (text: string) => void
  /** An address of another firm's page to which the first one leads, or from which it comes back. */
  otherOrigin?: string
  /** The page may hand over to any application, such as that of the owner's bank. */
  opensApplications?: boolean
  /** The page's address each time that it changes. */
  onUrlChange?: (url: string) => void
  /** The page can't be loaded; nothing is shown in its place. */
  onError?: () => void
  /** Lies over the page until it has loaded for the first time. */
  loading?: ReactNode
  testID?: string
}
