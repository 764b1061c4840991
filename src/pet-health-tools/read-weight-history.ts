/** As the service keeps a weighing. */
export interface WeightHistoryResult {
  createdAt?: string | null
  /** Grams, as text. */
  result?: string | null
  /** After how many days the owner wants to be reminded of the next one. */
  expiry_interval?: number | null
}

/** One weighing. */
export interface RawDataPoint {
  /** "2026-03-07" */
  date: string
  /** Grams, and in the chart the unit that it shows. */
  value: number
}

export interface WeightHistory {
  /** The oldest first. */
  weightTrackingData: RawDataPoint[]
  expiryInterval: number | null
}

const toDataPoint = ({ createdAt, result }: WeightHistoryResult): RawDataPoint[] => {
  const instant = Date.parse(createdAt ?? '')
  const value = Number.parseFloat(result ?? '')
  return Number.isNaN(instant) || !Number.isFinite(value)
    ? []
    : [{ date: new Date(instant).toISOString().slice(0, 10), value }]
}

/** The service sends the newest first. A weighing that can't be read is left out. */
export const readWeightHistory = (results: WeightHistoryResult[]): WeightHistory => ({
  weightTrackingData: results.toReversed().flatMap(toDataPoint),
  expiryInterval: results[0]?.expiry_interval ?? null,
})
