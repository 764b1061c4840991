import { useGetJournalQuery } from '~/packages/service-access'
import { MAXIMUM_AGE_SECONDS } from '../maximum-age'

export const useJournal = (journalId: number) => {
  const { currentData, isFetching, refetch } = useGetJournalQuery(journalId, {
    refetchOnMountOrArgChange: MAXIMUM_AGE_SECONDS,
  })
  return { journal: currentData, hasFailed: !currentData && !isFetching, reload: refetch }
}
