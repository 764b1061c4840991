/** A phone's buttons don't take the focus. */
export const useKeptFocus = (_isLocked?: boolean | null) => () => {}
