import { useCallback, useMemo } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useGetAnimalListQuery } from '~/packages/service-access'
import {
  clearSeenNotifications,
  getSeenIncompleteAnimalIds,
  markIncompleteAnimalAsSeen,
  removeNotificationKey,
} from './pending-health-assessment-slice'

/** What waits for the owner on the pets' tab: pets whose profile lacks details. */
export const usePendingHealthAssessments = () => {
  const dispatch = useDispatch()
  const { data: animals } = useGetAnimalListQuery()
  const seen = useSelector(getSeenIncompleteAnimalIds)

  const unseen = useMemo(
    () =>
      (animals ?? [])
        .filter(({ isIncomplete }) => isIncomplete)
        .map(({ id }) => ({ id, key: `${id}_incomplete` }))
        .filter(({ key }) => !seen.includes(key)),
    [animals, seen],
  )

  return {
    unseenNotifications: unseen.length,
    markNotificationAsSeen: useCallback(
      (animalIds: number[]) => {
        const keys = unseen.filter(({ id }) => animalIds.includes(id)).map(({ key }) => key)
        if (keys.length > 0) dispatch(markIncompleteAnimalAsSeen(keys))
      },
      [dispatch, unseen],
    ),
    removeNotificationKey: useCallback((animalId: number) => dispatch(removeNotificationKey(animalId)), [dispatch]),
    clearSeenNotification: useCallback(() => dispatch(clearSeenNotifications()), [dispatch]),
  }
}
