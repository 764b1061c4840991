/** Ends the application and starts it afresh, without anything that it held in memory. */
export type Restart = () => void
