/*
 * Gives a component the events seen so far, and a function that adds one through the store.
 */
import { useDispatch, useSelector } from 'react-redux'
import { addSeenCaseEvent, getSeenCaseEvents } from './seen-case-events-slice'

export const useClientSeenCaseEvents = () => {
  const dispatch = useDispatch()
  return {
    seenCaseEvents: useSelector(getSeenCaseEvents),
    updateSeenCaseEvents: (eventId: number) => void dispatch(addSeenCaseEvent(eventId)),
  }
}
