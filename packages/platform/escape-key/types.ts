/** Calls back when the Escape key is released. Returns the function that ends it. */
export type OnEscapeKey = (listener: () => void) => () => void
