import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { ListItemDivider, SummaryRows } from '~/packages/ui-kit/molecules'
import { LeaveSubmissionQueueComponent } from './leave-submission-queue-component'

export const QueuedSubmissionAppointmentDetails = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation()
  return (
    <>
      <LeaveSubmissionQueueComponent appointment={appointment} />
      {appointment.queueStatus && <ListItemDivider extraStyle="mb-0 mt-6" />}
      <SummaryRows
        rows={[
          { label: t('global.pet'), value: appointment.animal.name },
          { label: t('global.service'), value: appointment.service?.name },
        ]}
      />
    </>
  )
}
