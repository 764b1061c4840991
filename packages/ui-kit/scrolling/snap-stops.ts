interface Lengths {
  interval: number
  contentLength: number
  viewLength: number
  /** Negative insets keep the first and the last stop away from the ends. */
  insets: [start: number, end: number]
}

/** The offsets at which scrolling may come to rest. */
export const snapStops = ({ interval, contentLength, viewLength, insets: [start, end] }: Lengths) => {
  const farthest = Math.max(0, contentLength - viewLength)
  const steps = Math.round(farthest / interval)
  return Array.from({ length: steps + 1 }, (_, step) => Math.max(-start, Math.min(step * interval, farthest + end)))
}
