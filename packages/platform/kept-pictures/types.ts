/** Deletes the pictures that the phone keeps of what was shown. */
export type ForgetPictures = () => void
