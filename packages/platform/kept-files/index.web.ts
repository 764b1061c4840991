import type { ForgetFiles } from './types'

/** A page can't empty the browser's cache. */
export const forgetFiles: ForgetFiles = () => {}
