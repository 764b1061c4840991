/*
 * Makes the short labels of the time axis in the app's language. The language code may hold an
 * underscore, which Intl rejects, so it becomes a hyphen first.
 */
import i18n from '~/packages/localisation'

/** "en-GB" */
export const currentLocale = () => i18n.language.replace('_', '-')

interface Tick {
  timestamp: number
  ticks?: number[]
  /** These have no label. */
  hideTicks?: ('first' | 'last')[]
  lang?: string
}

/**
 * The first and last ticks are found by their value, so hideTicks has no effect unless the same
 * ticks are passed along.
 */
const isHidden = ({ timestamp, ticks = [], hideTicks = [] }: Tick) =>
  (hideTicks.includes('first') && timestamp === ticks[0]) || (hideTicks.includes('last') && timestamp === ticks.at(-1))

const monthName = ({ timestamp, lang = currentLocale() }: Tick, month: 'short' | 'long') =>
  new Intl.DateTimeFormat(lang, { month }).format(timestamp)

/** "Jan" */
export const formatXAxisTickLabelToShortMonth = (tick: Tick) =>
  isHidden(tick) ? '' : monthName(tick, 'short').slice(0, 3)

/** "J" */
export const formatXAxisTickLabelToAbbreviatedMonth = (tick: Tick) =>
  isHidden(tick) ? '' : monthName(tick, 'long').slice(0, 1)

/** "2026" */
export const formatXAxisTickLabelToYear = ({ timestamp }: Pick<Tick, 'timestamp'>) =>
  String(new Date(timestamp).getFullYear())
