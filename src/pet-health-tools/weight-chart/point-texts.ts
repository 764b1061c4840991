/*
 * Turns a point into the texts for its weight and its date. An average names no day, and empty
 * parts are dropped before joining, so a plain weighing has no space in front.
 */
import type { ExtendedDataPoint } from './chart-types'
import { currentLocale } from './tick-labels'

interface Point extends Pick<ExtendedDataPoint, 'value' | 'timestamp' | 'isAverage'> {
  unit?: string
  /** "avg." */
  averageText?: string
  lang?: string
}

/** "24.5 kg" and "8 Jan 2025", or "avg. 24.5 kg" and "Jan 2025". */
export const pointTexts = ({
  value,
  timestamp,
  isAverage,
  unit = 'kg',
  averageText = '',
  lang = currentLocale(),
}: Point) => ({
  weight: [isAverage ? averageText : '', value.toFixed(1), unit].filter(Boolean).join(' '),
  date: new Intl.DateTimeFormat(lang, {
    day: isAverage ? undefined : 'numeric',
    month: 'short',
    year: 'numeric',
  }).format(timestamp),
})
