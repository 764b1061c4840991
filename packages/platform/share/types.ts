/** Hands a text to another application that the owner picks. False when they pick none. */
export type ShareMessage = (message: string) => Promise<boolean>
