/*
 * Keeps the points and the draft of the next one in component state, checks a draft before it is
 * added, and derives the sorted list on each render.
 */
import { useState } from 'react'
import { SAMPLE_WEIGHTS } from './sample-weights'

/** "2026-02-30" is no day. */
const isDay = (date: string) => {
  // Some engines roll "2026-02-30" over to 2 March, so the day is written out again and compared.
  // The NaN test must come first, because `toISOString` throws on an invalid date.
  const midnight = new Date(`${date}T00:00:00Z`)
  return /^\d{4}-\d\d-\d\d$/.test(date) && !isNaN(midnight.getTime()) && midnight.toISOString().startsWith(date)
}

/** The points of the chart, which can be added and removed. */
export const useSampleWeights = () => {
  const [points, setPoints] = useState(SAMPLE_WEIGHTS)
  const [date, setDate] = useState('')
  const [value, setValue] = useState('')

  const add = () => {
    // The value must start with a digit and loses its fraction: "12.7" becomes 12, while "-5" and
    // "heavy" are refused.
    if (!isDay(date) || !/^\d/.test(value)) return
    setPoints([...points, { date, value: Number.parseInt(value, 10) }])
    setDate('')
    setValue('')
  }
  // Compares by identity, so a twin with the same date and value stays. The last point is kept.
  const remove = (removed: (typeof points)[number]) =>
    points.length > 1 && setPoints(points.filter(point => point !== removed))

  // Dates in this form sort correctly as text. Both calls return copies, so the state is not
  // reordered.
  const newestFirst = points.toSorted((one, other) => one.date.localeCompare(other.date)).toReversed()
  return { points, newestFirst, date, setDate, value, setValue, add, remove }
}
