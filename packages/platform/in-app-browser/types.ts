export interface InAppBrowserOptions {
  dismissButtonStyle?: 'done' | 'close' | 'cancel'
  barColor?: string
  controlColor?: string
}

export type IsInAppBrowserAvailable = () => Promise<boolean>

/** Shows a web page above the application. Ends once the owner has closed it; rejects when it shows none. */
export type OpenInAppBrowser = (url: string, options?: InAppBrowserOptions) => Promise<void>
