import { getFormattedXDaysLater } from '~/packages/localisation'

/**
 * How a day is written where it is no text for owners.
 * @public
 */
export const DATE_FORMAT = 'yyyy-MM-dd'

export const isToday = (day: string) => day === getFormattedXDaysLater(0)
