/** A day begins at midnight on this device. Read as a moment it would be the day before, west of Greenwich. */
export const startOfDay = (date: string) => {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)$/.exec(date) ?? []
  return year ? new Date(Number(year), Number(month) - 1, Number(day)).getTime() : Date.parse(date)
}

/** Months are counted through, so that they can be added and compared. */
export const monthOf = (moment: number | Date) => {
  const date = new Date(moment)
  return date.getFullYear() * 12 + date.getMonth()
}

/** Day 0 is the last one of the month before. */
export const dayOfMonth = (month: number, day: number) => new Date(Math.floor(month / 12), month % 12, day).getTime()
