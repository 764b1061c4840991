import { useState } from 'react'
import { useGetAppointmentVideoSettingsQuery } from '../video-meeting-api'

/**
 * Loaded once for each room. The shared client would load them again when the network returns, and a failure then would
 * end a call that had just recovered.
 */
export const useVideoSettings = (appointmentId: number) => {
  const [openedAt] = useState(() => Date.now())
  const { currentData, isError, isFetching, startedTimeStamp } = useGetAppointmentVideoSettingsQuery(appointmentId, {
    refetchOnMountOrArgChange: true,
    refetchOnReconnect: false,
  })
  // A room that takes another one's place first sees what that one was told.
  const isOwn = startedTimeStamp !== undefined && startedTimeStamp >= openedAt

  return {
    data: isOwn && !isFetching ? currentData : undefined,
    hasFailed: isOwn && !isFetching && isError,
    isLoading: !isOwn || isFetching,
  }
}
