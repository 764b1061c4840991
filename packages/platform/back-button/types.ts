/**
 * What Android's or the browser's own back button does. The newest answer is asked first; one that gives true has dealt
 * with the press. Without any the application is left. Call the returned function to take the answer back.
 */
export type OnBackButton = (answer: () => boolean) => () => void
