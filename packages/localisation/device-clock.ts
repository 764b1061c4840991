import { getCalendars } from 'expo-localization'

/** Whether the owner has set the phone to show 14:05 rather than 2:05 PM. */
export const uses24HourClock = () => getCalendars()[0].uses24hourClock ?? true
