import { ScrollView } from 'react-native'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { CaseDetailsError } from '../components/case-details-error'
import { AppointmentDetailsLoading } from './appointment-details-loading'
import { BookedAppointmentDetails } from './booked-appointment-details'
import { CaseQueuedAppointmentDetails } from './case-queued-appointment-details'
import type { AppointmentScreenSetup } from './make-screen-setup'
import { QueuedSubmissionAppointmentDetails } from './queued-submission-appointment-details'

const DETAILS = {
  booked: BookedAppointmentDetails,
  queued: CaseQueuedAppointmentDetails,
  tickSubmission: QueuedSubmissionAppointmentDetails,
}

interface Props {
  screenType: AppointmentScreenSetup
  isLoading: boolean
  isError: boolean
}

export const AppointmentDetails = ({ screenType: { type, appointment }, isLoading, isError }: Props) => {
  if (isLoading) return <AppointmentDetailsLoading />
  if (isError) return <CaseDetailsError />
  if (type === 'unknown') {
    // A queued appointment in an edition without a queue says nothing yet.
    return !appointment || appointment.isQueuedAppointment ? <AppointmentDetailsLoading /> : <CaseDetailsError />
  }
  const Details = DETAILS[type]
  return (
    <ScrollView style={tw`flex-1 bg-light`} contentContainerStyle={tw`${COLUMN} px-6 pb-6`}>
      <Details appointment={appointment} />
    </ScrollView>
  )
}
