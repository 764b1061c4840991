/*
 * Loads an appointment by its id and shows its description above its media, with a skeleton while
 * there is nothing to show yet and a retry if the load fails.
 */
import { useGetAppointmentDetailsQuery } from '~/packages/service-access'
import { Typography } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { MediaUploadContainer } from '~/src/services'
import { MAXIMUM_AGE_SECONDS } from '../maximum-age'
import { CaseDescriptionLoading } from './case-description-loading'

/** What the owner wrote about the appointment, with the photos and videos. */
export const AppointmentDescriptionAndMedia = ({ id }: { id: number }) => {
  const query = useGetAppointmentDetailsQuery(id, { refetchOnMountOrArgChange: MAXIMUM_AGE_SECONDS })
  // Unlike data, currentData is undefined while a new id loads, so the previous appointment's text
  // doesn't stay on screen.
  const { currentData: appointment, error, isFetching, refetch } = query
  if (!appointment && isFetching) return <CaseDescriptionLoading />
  // A retry sets isFetching again, which brings the skeleton back meanwhile.
  if (!appointment) return <LoadFailed failure={error} testID="DescriptionAndMediaRetry" onRetry={refetch} />

  return (
    <>
      <Typography type="body" text={appointment.description || ' '} extraStyle="text-typography-primary" />
      <MediaUploadContainer appointmentId={id} />
    </>
  )
}
