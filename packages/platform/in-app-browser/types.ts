/** What a browser or a phone doesn't know it leaves out. */
export interface InAppBrowserOptions {
  dismissButtonStyle?: 'done' | 'close' | 'cancel'
  preferredBarTintColor?: string
  preferredControlTintColor?: string
  toolbarColor?: string
  secondaryToolbarColor?: string
  readerMode?: boolean
  showTitle?: boolean
  enableUrlBarHiding?: boolean
  enableBarCollapsing?: boolean
  enableDefaultShare?: boolean
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>
  /** http and https only. Ends once the owner has closed the page. */
  open(url: string, options?: InAppBrowserOptions): Promise<void>
}
