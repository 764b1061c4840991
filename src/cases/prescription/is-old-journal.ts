const NEWS_DAYS = 14

/** After two weeks nobody needs to be told that the prescription can be collected. Days are counted by this device. */
export const isOldJournal = (signedAt: string | null, now: Date) => {
  if (!signedAt) return false
  const end = new Date(signedAt)
  end.setDate(end.getDate() + NEWS_DAYS)
  return end <= now
}
