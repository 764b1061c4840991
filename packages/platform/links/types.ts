/** The link that opened the application. The page's own address is none. */
export type GetInitialLink = () => string | undefined

/** Links that reach the running application. Returns the function that ends it. */
export type OnLink = (listener: (link: string) => void) => () => void

/** Whether its scheme is one that we open at all. */
export type MayOpen = (link: string) => boolean

/**
 * Whether the system has an application for the link. A browser can't tell of web addresses, which it opens itself, so
 * it says no.
 */
export type CanOpenOutside = (link: string) => Promise<boolean>

/** Hands the link to the system. False when it may not be opened, or when nothing opens it. */
export type OpenOutside = (link: string) => Promise<boolean>

/** Hands over to any application, such as that of a bank. Only for a page that we opened to pay. */
export type OpenApplication = (link: string) => Promise<boolean>
