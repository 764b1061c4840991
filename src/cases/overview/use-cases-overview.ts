import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { useVisitEffect } from '~/packages/navigation'
import type { AnimalCase } from '../case'
import { casesApi, useGetCasesQuery } from '../cases-api'
import { useClientSeenCaseEvents } from '../use-client-seen-case-events'

const PULL_REFRESH_LIMIT_SEC = 5

interface Options {
  /** Without one the cases of all pets are listed. */
  animalId?: number
  /** Lists open and resolved cases under headings of their own. */
  showCaseStatusHeader?: boolean
}

interface Position {
  cursor?: string
  forceReload: number
  /** The cases of the pages before this one. */
  earlierCases: AnimalCase[]
}

const listByStatus = (cases: AnimalCase[], headings: Record<AnimalCase['status'], string>) =>
  (['open', 'resolved'] as const).flatMap(wanted => {
    const found = cases.filter(({ status }) => status === wanted)
    return found.length > 0 ? [headings[wanted], ...found] : []
  })

/** The owner's cases, page by page in one list. */
export const useCasesOverview = ({ animalId, showCaseStatusHeader = false }: Options) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases.case_status' })
  const { seenCaseEvents } = useClientSeenCaseEvents()
  const [{ cursor, forceReload, earlierCases }, setPosition] = useState<Position>({ forceReload: 0, earlierCases: [] })
  const lastRefresh = useRef(0)
  const request = { cursor, forceReload, animalId }

  const hasArrived = casesApi.endpoints.getCases.useQueryState(request).isSuccess
  const { currentData, isFetching, isError, error } = useGetCasesQuery(request, {
    refetchOnMountOrArgChange: true,
    refetchOnReconnect: !hasArrived, // what is there stays, what has failed is asked for again
  })

  const cases = useMemo(
    () => (currentData?.cursor?.prev ? [...earlierCases, ...currentData.data] : (currentData?.data ?? earlierCases)),
    [currentData, earlierCases],
  )

  const forceRefresh = useCallback(
    () => setPosition(({ forceReload: last }) => ({ forceReload: last + 1, earlierCases: [] })),
    [],
  )

  // A page is loaded again only when the cases have changed, and then those before it have too.
  if (cursor && currentData && isFetching) forceRefresh()

  const shownSeenEvents = useRef(seenCaseEvents)
  useEffect(() => {
    if (shownSeenEvents.current === seenCaseEvents) return
    shownSeenEvents.current = seenCaseEvents
    forceRefresh()
  }, [seenCaseEvents, forceRefresh])

  const hasFailed = useRef(false)
  useEffect(() => {
    hasFailed.current = isError
  }, [isError])
  useVisitEffect(
    useCallback(() => {
      if (hasFailed.current) forceRefresh()
    }, [forceRefresh]),
  )

  useEffect(() => {
    lastRefresh.current = Date.now()
  }, [])
  const onPullToRefresh = () => {
    if (lastRefresh.current + PULL_REFRESH_LIMIT_SEC * 1000 > Date.now()) return
    forceRefresh()
    lastRefresh.current = Date.now()
  }

  const onEndReached = () => {
    const next = currentData?.cursor?.next
    if (next) setPosition({ cursor: next, forceReload, earlierCases: cases })
  }

  return {
    list: showCaseStatusHeader ? listByStatus(cases, { open: t('open'), resolved: t('resolved') }) : cases,
    isLoading: isFetching && !currentData && !cursor,
    error: isError ? error : undefined,
    multiAnimalLayout: currentData?.meta?.layout === 'multiple',
    forceRefresh,
    onPullToRefresh,
    onEndReached,
  }
}
