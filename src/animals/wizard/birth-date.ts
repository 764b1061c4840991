/** The fields of a date; each takes as many digits as its name has letters. */
export type DatePart = 'dd' | 'mm' | 'yyyy'

const DATE_ORDER_BY_MARKET: Record<string, string | undefined> = {
  de: 'dd-mm-yyyy',
  dk: 'dd-mm-yyyy',
  fi: 'dd-mm-yyyy',
  uk: 'dd-mm-yyyy',
  no: 'dd-mm-yyyy',
  '': 'dd-mm-yyyy',
  sv: 'yyyy-mm-dd',
  en: 'mm-dd-yyyy',
  ca: 'dd-mm-yyyy',
}

/** The order in which owners of a market write a date. */
export const getDateOrder = (market = 'uk') => (DATE_ORDER_BY_MARKET[market] ?? 'dd-mm-yyyy').split('-') as DatePart[]

/** "2021-03-05" in its fields. */
export const splitDate = (date = ''): Record<DatePart, string> => {
  const [yyyy = '', mm = '', dd = ''] = date.split('-')
  return { dd, mm, yyyy }
}

/** What was typed, as "YYYY-MM-DD"; nothing when there was no such day yet. */
export const readBirthDate = (typed: Record<DatePart, string>, now = new Date()) => {
  const { dd, mm, yyyy } = typed
  if (![dd, mm, yyyy].every(part => /^\d+$/.test(part))) return undefined
  const [day, month, year] = [Number(dd), Number(mm), Number(yyyy)]
  const date = new Date(year, month - 1, day)
  const isReal = date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day
  if (!isReal || date > now) return undefined
  return `${yyyy.padStart(4, '0')}-${mm.padStart(2, '0')}-${dd.padStart(2, '0')}`
}
