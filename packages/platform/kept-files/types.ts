/** Deletes what the phone keeps of pictures that were shown or picked, and files that other applications were given. */
export type ForgetFiles = () => void
