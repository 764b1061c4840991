/** Deletes the pictures that the phone keeps of what was shown, and files that other applications were given. */
export type ForgetFiles = () => void
