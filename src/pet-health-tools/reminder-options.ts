import type { PlainTextKey } from '~/packages/localisation'

export type ReminderOptionType = 'two-weeks' | 'one-month' | 'six-months' | 'one-year'

/** How soon the owner is reminded of the next weighing. */
export interface ReminderOption {
  type: ReminderOptionType
  translation: PlainTextKey
}

const reminder = 'features.animal_health.weight_tracker.reminder'

/** `upToDays` is wider than what is sent: the service may count in months and years. */
const intervals = [
  { type: 'two-weeks', translation: `${reminder}.first_option`, days: 14, upToDays: 14 },
  { type: 'one-month', translation: `${reminder}.second_option`, days: 30, upToDays: 31 },
  { type: 'six-months', translation: `${reminder}.third_option`, days: 180, upToDays: 186 },
  { type: 'one-year', translation: `${reminder}.fourth_option`, days: 365, upToDays: 366 },
] as const

/** In the order in which they are offered. */
export const reminderOptions: ReminderOption[] = intervals.map(({ type, translation }) => ({ type, translation }))

export const convertExpiryIntervalToReminderOption = (expiryInterval?: number | null): ReminderOption | undefined =>
  typeof expiryInterval === 'number'
    ? reminderOptions[intervals.findIndex(({ upToDays }) => expiryInterval <= upToDays)]
    : undefined

export const convertReminderOptionToExpiryInterval = (reminderOption?: ReminderOptionType) =>
  intervals.find(({ type }) => type === reminderOption)?.days ?? null
