import { getFormattedXDaysLater } from '~/packages/localisation'

export const isToday = (day: string) => day === getFormattedXDaysLater(0)
