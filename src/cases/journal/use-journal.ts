import { useGetJournalQuery } from '~/packages/service-access'
import { MAXIMUM_AGE_SECONDS } from '../maximum-age'

export const useJournal = (journalId: number) => {
  const { currentData, error, isFetching, refetch } = useGetJournalQuery(journalId, {
    refetchOnMountOrArgChange: MAXIMUM_AGE_SECONDS,
  })
  return { journal: currentData, failure: currentData || isFetching ? undefined : error, reload: refetch }
}
