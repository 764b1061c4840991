import { fetchedLater } from './atoms'
import type { FramedList as FullFramedList } from './framed-list'

/** React Native's list comes with the first framed list. */
export const FramedList = fetchedLater(
  async () => (await import('./framed-list')).FramedList,
  null,
) as unknown as typeof FullFramedList
