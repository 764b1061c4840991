import type { OnEscapeKey } from './types'

/** Phones have a back button instead. */
export const onEscapeKey: OnEscapeKey = () => () => {}
