/** A phone draws its own ring round what the keyboard has reached. */
export {}
