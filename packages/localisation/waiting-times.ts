import type { QueueStatus } from '~/packages/constants'
import { isoDay } from './days'
import i18n from './i18n'
import type { TextLookup } from './text-keys'

const HOUR_MS = 3_600_000

/** How long it is until a moment. Minutes are rounded up, so that a call that is still to come is never "0 minutes" away. */
export const getRemainingTime = (dateTime: Date | string) => {
  const date = new Date(dateTime)
  const hoursDiff = (date.getTime() - Date.now()) / HOUR_MS
  return {
    today: isoDay(date) === isoDay(new Date()),
    hoursDiff,
    min: Math.max(0, Math.ceil(hoursDiff * 60)),
    hours: Math.max(0, Math.round(hoursDiff)),
  }
}

/** "15-30 minutes", "1 business day", or "-" when the service gives no time. */
export const formatQueueWaitTime = (t: TextLookup, status?: QueueStatus | null) => {
  if (!status) return '-'
  const { unit, estimatedWaitingTime, estimatedWaitingTimeRange: range } = status
  const time = range ? `${range.min}-${range.max}` : estimatedWaitingTime
  if (!time) return '-'

  if (unit === 'business_days') {
    const days = (range?.max ?? estimatedWaitingTime) > 1 ? 'business_days' : 'business_day'
    return `${time} ${t(`features.cases.tick_submission.${days}`)}`
  }
  if (unit === 'minutes') {
    const word = t('features.booking.minutes')
    const minutes = i18n.language === 'de_DE' ? word : word.toLowerCase() // a German noun keeps its capital
    return `${range && range.min >= 60 ? '60+' : time} ${minutes}`
  }
  return '-'
}
