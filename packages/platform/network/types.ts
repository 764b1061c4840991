/** Calls back each time the device is connected again after it was not. Returns the function that ends it. */
export type OnNetworkReturn = (listener: () => void) => () => void

/** Whether the device knows that it has no network. */
export type IsOffline = () => boolean
