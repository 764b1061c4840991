import {
  formatYearMonthDayHourMinute,
  getFormattedXDaysLater,
  getPrettifiedDay,
  useTranslation,
} from '~/packages/localisation'

const DAY_MS = 24 * 60 * 60_000

export const useNextAvailableDate = () => {
  const { t } = useTranslation({ keyPrefix: 'features.cases.follow_up_vet_available' })

  /** "today at 09:05", "tomorrow at 14:30" or "Friday at 08:00" */
  const formatDate = (dateTime?: string) => {
    if (!dateTime) return ''
    const [day = '', time = ''] = formatYearMonthDayHourMinute(new Date(dateTime)).split(' ')
    const daysAhead = (Date.parse(day) - Date.parse(getFormattedXDaysLater(0))) / DAY_MS
    if (daysAhead === 0) return t('today_at', { time })
    if (daysAhead === 1) return t('tomorrow_at', { time })
    return t('day_at', { day: getPrettifiedDay(daysAhead), time })
  }

  return { formatDate }
}
