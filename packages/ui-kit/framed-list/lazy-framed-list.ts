import { fetchedLater } from '../atoms'

/** React Native's list comes with the first framed list. */
export const FramedList = fetchedLater(async () => (await import('./framed-list')).FramedList, null)
