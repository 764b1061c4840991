/*
 * Works out how many pet health notices the owner hasn't seen yet, and offers callbacks to mark,
 * count or reset them. Each due tool and each incomplete profile becomes a notification whose
 * string key joins the animal's id with the tool's name or "incomplete". Those keys are compared
 * with two lists of seen keys in the Redux store, and what remains is counted. Marking dispatches
 * the same keys, which is what takes them out of the count on the next render.
 */
import { useCallback, useMemo } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useGetAnimalListQuery } from '~/packages/service-access'
import { isHealthToolExpired } from './is-health-tool-expired'
import {
  clearSeenNotifications,
  getSeenAssessmentIds,
  getSeenIncompleteAnimalIds,
  markAssessmentAsSeen,
  markIncompleteAnimalAsSeen,
  removeNotificationKey,
} from './pending-health-assessment-slice'
import { useGetPendingHealthAssessmentsQuery, type PendingHealthAssessment } from './pending-health-assessments-api'
import { useIsWeightTrackingSupported } from './use-is-weight-tracking-supported'

interface Notification {
  animalId: number
  key: string
}

/**
 * Takes the tool out by destructuring into a new object, so the query's cached data stays
 * unchanged.
 */
const withoutWeightTracker = ({
  tools: { weight_tracker: _left, ...tools },
  ...assessment
}: PendingHealthAssessment) => ({
  ...assessment,
  tools,
})

/**
 * A tool is due when it was never performed or its last time has expired. The key must keep the
 * same form from render to render, since the store remembers what was seen by it: tool "x" of
 * animal 7 gives "7_x".
 */
const dueToolsOf = ({ animalId, tools }: PendingHealthAssessment): Notification[] =>
  Object.entries(tools)
    .filter(([, times]) => times.lastPerformedAt === null || isHealthToolExpired(times))
    .map(([tool]) => ({ animalId, key: `${animalId}_${tool}` }))

const keysOf = (notifications: Notification[], animalIds: number[]) =>
  notifications.filter(({ animalId }) => animalIds.includes(animalId)).map(({ key }) => key)

/** What waits for the owner on the pets' tab: health tools that are due, and pets whose profile lacks details. */
export const usePendingHealthAssessments = () => {
  const dispatch = useDispatch()
  const { data, isError } = useGetPendingHealthAssessmentsQuery(undefined, { refetchOnMountOrArgChange: true })
  const isWeightTrackingSupported = useIsWeightTrackingSupported()
  // Where there is no weight tracker, nobody could ever do that task.
  const assessments = useMemo(
    () => (isWeightTrackingSupported ? data : data?.map(withoutWeightTracker)),
    [data, isWeightTrackingSupported],
  )
  const { data: animals } = useGetAnimalListQuery()
  const seenAssessments = useSelector(getSeenAssessmentIds)
  const seenIncompleteAnimals = useSelector(getSeenIncompleteAnimalIds)

  // Until the query has data the list is empty, so nothing counts as unseen while it loads.
  const unseenAssessments = useMemo(
    () => (assessments ?? []).flatMap(dueToolsOf).filter(({ key }) => !seenAssessments.includes(key)),
    [assessments, seenAssessments],
  )
  const unseenIncompleteAnimals = useMemo(
    () =>
      (animals ?? [])
        .filter(({ isIncomplete }) => isIncomplete)
        .map(({ id }) => ({ animalId: id, key: `${id}_incomplete` }))
        .filter(({ key }) => !seenIncompleteAnimals.includes(key)),
    [animals, seenIncompleteAnimals],
  )

  return {
    unseenNotifications: unseenAssessments.length + unseenIncompleteAnimals.length,
    markNotificationAsSeen: useCallback(
      (animalIds: number[]) => {
        // Both lists hold only unseen keys, so what was already marked isn't sent again, and an
        // empty result dispatches nothing.
        const assessmentKeys = keysOf(unseenAssessments, animalIds)
        const incompleteKeys = keysOf(unseenIncompleteAnimals, animalIds)
        if (assessmentKeys.length > 0) dispatch(markAssessmentAsSeen(assessmentKeys))
        if (incompleteKeys.length > 0) dispatch(markIncompleteAnimalAsSeen(incompleteKeys))
      },
      [dispatch, unseenAssessments, unseenIncompleteAnimals],
    ),
    /** How many health tools of the pet are due, seen or not. */
    getPendingAssessmentStatus: useCallback(
      (animalId: number) => {
        // A failed refetch can leave earlier data in place, so an error counts as 0 here instead
        // of using that data. A pet without an assessment gives 0 too.
        const assessment = isError ? undefined : assessments?.find(({ animalId: id }) => id === animalId)
        return assessment ? dueToolsOf(assessment).length : 0
      },
      [assessments, isError],
    ),
    removeNotificationKey: useCallback((animalId: number) => dispatch(removeNotificationKey(animalId)), [dispatch]),
    clearSeenNotification: useCallback(() => dispatch(clearSeenNotifications()), [dispatch]),
  }
}
