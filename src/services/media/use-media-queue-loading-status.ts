import { useFetchPhotosQuery, useFetchVideosQuery } from './media-api'
import { useIsWorkRunning } from './running-work'

const onlyLoading = {
  refetchOnMountOrArgChange: true,
  selectFromResult: ({ isFetching }: { isFetching: boolean }) => ({ isFetching }),
}

/** Whether photos or videos of the appointment are on their way: added, removed or fetched. */
export const useMediaQueueLoadingStatus = (appointmentId: number) => {
  const photos = useFetchPhotosQuery({ appointmentId }, onlyLoading)
  const videos = useFetchVideosQuery({ appointmentId }, onlyLoading)
  const isWorkRunning = useIsWorkRunning(appointmentId)
  return photos.isFetching || videos.isFetching || isWorkRunning
}
