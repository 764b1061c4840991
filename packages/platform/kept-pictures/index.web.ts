import type { ForgetPictures } from './types'

/** A page can't empty the browser's cache. */
export const forgetPictures: ForgetPictures = () => {}
