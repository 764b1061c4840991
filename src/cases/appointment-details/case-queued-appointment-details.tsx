import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { ListItemDivider, SummaryRows } from '~/packages/ui-kit/molecules'
import { LeaveQueueComponent } from '../queue-status/leave-queue-component'

export const CaseQueuedAppointmentDetails = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation()
  const { animal, areaOfConcern, queueStatus } = appointment
  return (
    <>
      <LeaveQueueComponent appointment={appointment} />
      {queueStatus && <ListItemDivider extraStyle="mb-0 mt-6" />}
      <SummaryRows
        rows={[
          { label: t('global.pet'), value: animal.name },
          { label: t('features.cases.area_of_concern'), value: areaOfConcern },
          { label: t('global.service'), value: t('features.booking.video_call_with_vet_team') },
        ]}
      />
    </>
  )
}
