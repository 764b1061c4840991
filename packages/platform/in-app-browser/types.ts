export interface InAppBrowserOptions {
  dismissButtonStyle?: 'done' | 'close' | 'cancel'
  barColor?: string
  controlColor?: string
}

export type IsInAppBrowserAvailable = () => Promise<boolean>

/** Shows a web page above the application. Ends once the owner has closed it; rejects when it can't be shown. */
export type OpenInAppBrowser = (url: string, options?: InAppBrowserOptions) => Promise<void>
