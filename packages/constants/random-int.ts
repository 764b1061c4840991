/** A whole number from `minimum` to `maximum`, both included. */
export const randomIntFromInterval = (minimum: number, maximum: number) =>
  Math.floor(Math.random() * (maximum - minimum + 1) + minimum)
