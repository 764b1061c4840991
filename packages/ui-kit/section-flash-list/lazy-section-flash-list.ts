import { fetchedLater } from '../atoms'

/** The recycling list's library comes with the first list. */
export const SectionFlashList = fetchedLater(async () => (await import('./section-flash-list')).SectionFlashList)
